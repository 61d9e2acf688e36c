import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { useTheme } from '../../core/theme/ThemeProvider'
import { Mandatory } from './Mandatory'

interface FieldLabelProps {
  label?: string
  required?: boolean
  helperText?: string
  /** The `qaTag` of each part. */
  tags?: { row: string; label: string; mandatory: string; helper: string }
}

/** The label and the helper text above a field. */
export function FieldLabel({ label, required, helperText, tags }: FieldLabelProps) {
  const { formInput } = useTheme()
  return (
    <>
      {label ? (
        <View qaTag={tags?.row}>
          <Text fontWeight="bold" qaTag={tags?.label}>
            {label}
            {required && (
              <Mandatory
                fontWeight="bold"
                color="red"
                qaTag={tags?.mandatory ?? 'label-mandatory'}
              />
            )}
          </Text>
        </View>
      ) : null}
      {helperText ? (
        <Text size="small" color={formInput.default.subText} qaTag={tags?.helper}>
          {helperText}
        </Text>
      ) : null}
    </>
  )
}
