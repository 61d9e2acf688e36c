import type { ReactNode } from 'react'
import { type Translate, t } from './translate'

const translation = { t }

/** There is only one language, so `t` never changes and can also be imported directly. */
export const useTranslation = () => translation

/** Calls its child function with `t`. */
export const Translation = ({ children }: { children: (t: Translate) => ReactNode }) => children(t)
