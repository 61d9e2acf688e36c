import type { ComponentProps } from 'react'
import { View } from '@/uikit'
import { ImageView } from '../reimagined/ImageView'
import { useOpenImagesPage } from './useOpenImagesPage'

interface Props extends Omit<ComponentProps<typeof ImageView>, 'onClick'> {
  /** Lets the picture fill the whole width. */
  isCleanView?: boolean
}

/** A picture of a story, in line with its text. */
export function ImageRendererView({ isCleanView, ...picture }: Props) {
  const open = useOpenImagesPage(picture.images)
  return (
    <View marginX={isCleanView ? 0 : 20} borderRadius={isCleanView ? undefined : 6}>
      <ImageView {...picture} onClick={() => open(picture.image)} />
    </View>
  )
}
