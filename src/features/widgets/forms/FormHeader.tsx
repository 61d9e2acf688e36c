import { Text, View } from '@/uikit'
import { FormQuestionWrapper, type FormTheme } from './FormQuestionWrapper'

interface Props {
  title?: string | null
  description?: string | null
  loading?: boolean
  theme: FormTheme
}

export const FormHeader = ({ title, description, loading, theme: { accentColor } }: Props) => (
  <View>
    <View
      height={14}
      marginBottom={-6}
      borderTopLeftRadius={6}
      borderTopRightRadius={6}
      style={{ backgroundColor: accentColor ?? undefined }}
    />
    <FormQuestionWrapper accentColor={accentColor}>
      {title ? (
        <Text size="extra-large" fontWeight="bold" color="black" placeholder={loading}>
          {title}
        </Text>
      ) : null}
      {description ? (
        <Text color="black" placeholder={loading}>
          {description}
        </Text>
      ) : null}
    </FormQuestionWrapper>
  </View>
)
