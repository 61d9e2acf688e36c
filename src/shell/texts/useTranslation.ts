import type { ReactNode } from 'react'
import { type Translate, t } from './translate'

const translation = { t }

/** There is one language, so `t` never changes; outside components it can be imported as it is. */
export const useTranslation = () => translation

/** Hands its child function the translate function. */
export const Translation = ({ children }: { children: (t: Translate) => ReactNode }) => children(t)
