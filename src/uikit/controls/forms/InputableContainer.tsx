import { View, type ViewProps } from '../../core/primitives/View'
import { useTheme } from '../../core/theme/ThemeProvider'

export interface InputableContainerProps extends ViewProps {
  disabled?: boolean
}

/** The bordered box of a field. */
export function InputableContainer({ disabled, ...others }: InputableContainerProps) {
  const { formInput } = useTheme()
  const { background } = disabled ? formInput.disabled : formInput.default
  return (
    <View
      flexDirection="row"
      flexAlignItems="center"
      width="100%"
      marginTop={6}
      borderWidth={1}
      {...others}
      borderRadius={others.borderRadius ?? 3}
      backgroundColor={others.backgroundColor || background}
    />
  )
}
