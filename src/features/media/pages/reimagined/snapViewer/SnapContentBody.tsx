import { useState } from 'react'
import type { SnapContentItem } from '@/features/media/snaps/SnapComposer'
import { CachedImage } from '@/platform/images'
import { BlurView, useUikit } from '@/uikit2'
import { hasSharpBackground } from './readSnapStory'
import { SnapContentItemView, type SnapContentItemViewProps } from './SnapContentItemView'
import { snapContentStyles as layers } from './snapContentStyles'

interface Props extends SnapContentItemViewProps {
  snapContentItem: SnapContentItem
}

const upright = [9, 16] as const

/** A snap's item in front of its background picture. */
export function SnapContentBody({ snapContentItem: { imageURL }, ...item }: Props) {
  const { toCDN } = useUikit()
  const [isSharpLoaded, setSharpLoaded] = useState(false)
  const object = item.snapContentItemObject
  return (
    <>
      {hasSharpBackground(object) ? (
        <>
          {!isSharpLoaded && (
            <CachedImage
              uri={toCDN(imageURL, 'low', 128, upright, 50)}
              style={layers.backgroundImage}
            />
          )}
          <CachedImage
            uri={toCDN(imageURL, 'best', 1024, upright)}
            fadeDuration={0}
            style={[layers.backgroundImage, { opacity: isSharpLoaded ? 1 : 0 }]}
            onLoadEnd={() => setSharpLoaded(true)}
          />
        </>
      ) : (
        <>
          <CachedImage
            uri={toCDN(imageURL, 'low', 256, upright, 50)}
            style={layers.backgroundImage}
          />
          <BlurView blurType="dark" style={layers.backgroundBlur} />
        </>
      )}
      <SnapContentItemView {...item} />
    </>
  )
}
