import type { ReactNode } from 'react'
import { Text } from '../primitives/Text'
import { useTheme } from '../primitives/ThemeProvider'
import { View } from '../primitives/View'

export interface FormLabelProps {
  label?: string
  required?: boolean
  helperText?: string
  error?: string
  /** Shown below the field while there is no error. */
  fallbackMessage?: string
  /** Above 0, a character counter with this maximum is shown. The field still accepts a longer text. */
  maximumCharacter?: number
  hideMaximumCharacter?: boolean
  currentCharacter?: number
  qaTag?: string
  children?: ReactNode
}

/** The texts above and below a field. */
export function FormLabel({ children, ...texts }: FormLabelProps) {
  return (
    <View width="100%" flexDirection="column" flexGap={8}>
      {(texts.label || texts.helperText) && <Head {...texts} />}
      {children}
      <Footer {...texts} />
    </View>
  )
}

function Head({ label, required, helperText, qaTag = 'formInput' }: FormLabelProps) {
  const { scheme } = useTheme()
  return (
    <View flexDirection="column">
      {label ? (
        <Text colorScheme="primary" fontWeight="bold" qaTag={`${qaTag}-label`}>
          {label}
          {required && (
            // Inside the label's `Text`, so that the asterisk stays with the last word of a long label.
            <Text color={scheme.danger} fontWeight="bold" qaTag={`${qaTag}-mandatory`}>
              {'\u00A0*'}
            </Text>
          )}
        </Text>
      ) : null}
      {helperText ? (
        <Text size="small" colorScheme="secondary">
          {helperText}
        </Text>
      ) : null}
    </View>
  )
}

function Footer({
  error,
  fallbackMessage,
  maximumCharacter = 0,
  hideMaximumCharacter,
  currentCharacter = 0,
  qaTag = 'formInput',
}: FormLabelProps) {
  const { scheme } = useTheme()
  const hasCounter = !hideMaximumCharacter && maximumCharacter > 0
  if (!error && !fallbackMessage && !hasCounter) return null
  return (
    <View flexDirection="row" flexGap={16}>
      <View flex={1}>
        {error ? (
          <Text size="small" color={scheme.danger} qaTag={`${qaTag}-errorMessage`}>
            {error}
          </Text>
        ) : (
          fallbackMessage && (
            <Text size="small" colorScheme="secondary">
              {fallbackMessage}
            </Text>
          )
        )}
      </View>
      {hasCounter && (
        <Text size="small" colorScheme="secondary">
          {currentCharacter}/{maximumCharacter}
        </Text>
      )}
    </View>
  )
}
