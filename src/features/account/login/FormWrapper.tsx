import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'
import { KeyboardAvoidingPage } from '@/platform/keyboard'
import { Text, View } from '@/uikit'

interface Props {
  children?: ReactNode
  /** A string is rendered small and centred, an element as it is. */
  desc?: ReactNode
  /** Disables touches. */
  loading?: boolean
  /** Stays at the bottom of the page, over the scrolling content. */
  footer?: ReactNode
}

/** The scroll view around the account's forms. */
export function FormWrapper({ children, desc, loading = false, footer }: Props) {
  const pointerEvents = loading ? 'none' : 'auto'
  return (
    <KeyboardAvoidingPage>
      <View flex={1}>
        <ScrollView style={{ flex: 1 }} keyboardShouldPersistTaps="handled">
          <View padding={20} pointerEvents={pointerEvents}>
            {desc ? (
              <View marginTop={8} marginBottom={24}>
                {typeof desc === 'string' ? (
                  <Text size="small" textAlign="center">
                    {desc}
                  </Text>
                ) : (
                  desc
                )}
              </View>
            ) : null}
            {children}
          </View>
        </ScrollView>
        {footer ? (
          <View
            pointerEvents={pointerEvents}
            style={{ position: 'absolute', right: 0, bottom: 0, left: 0 }}
          >
            {footer}
          </View>
        ) : null}
      </View>
    </KeyboardAvoidingPage>
  )
}
