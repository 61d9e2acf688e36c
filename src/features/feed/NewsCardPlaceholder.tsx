import type { ReactNode } from 'react'
import { NewsCard, type NewsContentData, NewsContentDataBuilderV2 } from '@/uikit'

/** The content of a card that is loading. */
export const placeholderContentData = NewsContentDataBuilderV2().addConfig('PLACEHOLDER')

interface Props {
  variant?: string
  imageRatio?: string
  fullWidth?: boolean
  content?: NewsContentData
  /** Rendered below the card. */
  footer?: ReactNode
}

export function NewsCardPlaceholder({
  variant = 'REGULAR',
  imageRatio = 'square',
  fullWidth,
  content = placeholderContentData,
  footer,
}: Props) {
  return (
    <>
      <NewsCard
        variant={variant}
        content={fullWidth ? content.addConfig('FULL WIDTH') : content}
        image={{ src: '', ratio: imageRatio }}
      />
      {footer}
    </>
  )
}
