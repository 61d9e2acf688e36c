/*
 * Draws the picture nodes of a document in the classic interface: single images, photo series and
 * galleries. Node data is read through toStoryImage and asRecords and handed to the classic views.
 * Other node types go to the plugin of the same name in the reimagined folder, which also receives
 * next and so can pass a node further along the chain.
 */
import { asRecords } from '@/document/engine/readValue'
import type { RenderPlugin } from '@/document/engine/types'
import { View } from '@/uikit'
import { type StoryImage, toStoryImage } from '../images/StoryImage'
import { imagePlugin as imagePluginV2 } from '../reimagined/imagePlugin'
import { GalleryLightboxView } from './GalleryLightboxView'
import { ImageRendererView } from './ImageRendererView'

interface Options {
  /** All pictures of the story, see `extractImagesFromValue`. */
  images: readonly StoryImage[]
  /** Pictures fill the whole width. */
  isCleanView?: boolean
  /** Under this id the reader's choice to see a disturbing picture is kept. */
  storyId: string
}

export function imagePlugin({ images, isCleanView, storyId }: Options): RenderPlugin {
  // Built once per plugin and without options, since it is asked only about the types that the
  // switch doesn't name.
  const { renderNode: drawFrame } = imagePluginV2({})
  return {
    renderNode(props, editor, next) {
      const { attributes, node } = props
      switch (node.type) {
        case 'image': {
          // When no picture can be read the node draws nothing, and next isn't called, so no later
          // plugin is asked about it.
          const image = toStoryImage(node.data.get('image'))
          // Only a stored true counts; the text 'true' or a missing value leaves the picture
          // unveiled.
          const blur = node.data.get('blur') === true
          return image && <ImageRendererView {...{ image, images, storyId, blur, isCleanView }} />
        }
        case 'photoseries':
          return (
            <View {...attributes} marginY={10} style={{ gap: 10 }}>
              {asRecords(node.data.get('images')).map((stored, index) => {
                // An entry without a readable picture becomes an empty record and so keeps its
                // place in the series, unlike a single image, which is dropped.
                const image = toStoryImage(stored) ?? {}
                // biome-ignore lint/suspicious/noArrayIndexKey: the pictures of a document stay in place
                return <ImageRendererView key={index} image={image} isCleanView={isCleanView} />
              })}
            </View>
          )
        case 'gallery':
          // A gallery of fewer than three entries draws nothing here, and isn't passed on either.
          return (
            <GalleryLightboxView
              galleryMedias={asRecords(node.data.get('galleryMedias'))}
              images={images}
            />
          )
        default:
          return drawFrame?.(props, editor, next)
      }
    },
  }
}
