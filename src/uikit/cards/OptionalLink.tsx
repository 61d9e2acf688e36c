import type { ReactNode } from 'react'
import { LabelLink, type LabelLinkProps } from '../core/primitives/LabelLink'

interface Props {
  /** If this is missing or false, only `children` are rendered. They can then contain several links. */
  link?: LabelLinkProps | false
  children: ReactNode
}

export const OptionalLink = ({ link, children }: Props) =>
  link ? <LabelLink {...link}>{children}</LabelLink> : children
