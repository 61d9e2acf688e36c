import type { ReactNode } from 'react'
import type { Form } from '@/core/data/types'
import { View } from '@/uikit'

export type FormTheme = Pick<Form, 'accentColor'>

/** The white box around a question of a form. */
export const FormQuestionWrapper = (props: FormTheme & { children?: ReactNode }) => (
  <View
    padding={12}
    borderRadius={6}
    backgroundColor="white"
    style={{ gap: 4, borderWidth: 1, borderColor: props.accentColor ?? undefined }}
  >
    {props.children}
  </View>
)
