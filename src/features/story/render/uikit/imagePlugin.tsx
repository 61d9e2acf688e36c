import { asRecords } from '@/document/engine/readValue'
import type { RenderPlugin } from '@/document/engine/types'
import { View } from '@/uikit'
import { type StoryImage, toStoryImage } from '../images/StoryImage'
import { GalleryLightboxView } from './GalleryLightboxView'
import { groupTexts } from './groupTexts'
import { ImageRendererView } from './ImageRendererView'
import { StoryText } from './StoryText'

interface Options {
  /** All pictures of the story, see `extractImagesFromValue`. */
  images: readonly StoryImage[]
  /** Pictures are as wide as the screen. */
  isCleanView?: boolean
  /** The reader's choice to see a disturbing picture is stored under this id. */
  storyId: string
}

export const imagePlugin = ({ images, isCleanView, storyId }: Options): RenderPlugin => ({
  renderNode({ attributes, node, children }, _editor, next) {
    switch (node.type) {
      case 'figure':
        return (
          <View {...attributes} marginY={10}>
            {groupTexts(StoryText, children)}
          </View>
        )
      case 'image': {
        const image = toStoryImage(node.data.get('image'))
        const blur = node.data.get('blur') === true
        return image && <ImageRendererView {...{ image, images, storyId, blur, isCleanView }} />
      }
      case 'caption':
        return (
          <View {...attributes} marginX={20} marginTop={6} marginBottom={10}>
            <StoryText size="micro" family="default" colorScheme="secondary">
              {children}
            </StoryText>
          </View>
        )
      case 'photoseries': {
        const series = asRecords(node.data.get('images')).map(stored => toStoryImage(stored) ?? {})
        return (
          <View {...attributes} marginY={10} style={{ gap: 10 }}>
            {series.map((image, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the pictures of a document stay in place
              <ImageRendererView key={index} images={series} {...{ image, isCleanView }} />
            ))}
          </View>
        )
      }
      case 'gallery':
        return (
          <GalleryLightboxView
            galleryMedias={asRecords(node.data.get('galleryMedias'))}
            images={images}
          />
        )
      default:
        return next()
    }
  },
})
