import type { ReactNode } from 'react'
import { LabelLink, type LabelLinkProps } from '../core/primitives/LabelLink'

interface Props {
  /** Without a link only `children` are rendered. They may contain links. */
  link?: LabelLinkProps | false
  children: ReactNode
}

export const OptionalLink = ({ link, children }: Props) =>
  link ? <LabelLink {...link}>{children}</LabelLink> : children
