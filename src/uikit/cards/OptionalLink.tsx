import type { ReactNode } from 'react'
import { LabelLink, type LabelLinkProps } from '../core/primitives/LabelLink'

interface Props {
  /** Without one the content stands by itself, and its own links take the presses. */
  link?: LabelLinkProps | false
  children: ReactNode
}

export const OptionalLink = ({ link, children }: Props) =>
  link ? <LabelLink {...link}>{children}</LabelLink> : children
