import type { ComponentProps, ReactNode } from 'react'
import { ArtworkStateView } from '@/uikit'

type Artwork = ComponentProps<typeof ArtworkStateView>

interface Props extends Pick<Artwork, 'title' | 'description' | 'qaTag'> {
  type?: Artwork['type'] | ''
  children?: ReactNode
}

/** Fills a page that has nothing else to show: an error, an empty list, a missing page. */
export const InvariantView = ({ type, ...props }: Props) => (
  <ArtworkStateView type={type || 'error-page'} {...props} />
)
