import type { ReactNode } from 'react'
import { LabelLink, type LabelLinkProps } from '../core/primitives/LabelLink'

interface Props {
  /** If it's missing, only the children are rendered, which may have links of their own. */
  link?: LabelLinkProps | false
  children: ReactNode
}

export const OptionalLink = ({ link, children }: Props) =>
  link ? <LabelLink {...link}>{children}</LabelLink> : children
