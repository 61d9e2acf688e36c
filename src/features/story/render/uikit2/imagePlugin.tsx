import { asRecords } from '@/document/engine/readValue'
import type { RenderNodeProps, RenderPlugin } from '@/document/engine/types'
import { View } from '@/uikit2'
import { type StoryImage, toStoryImage } from '../images/StoryImage'
import { groupTexts } from '../uikit/groupTexts'
import { GalleryRendererView } from './GalleryRendererView'
import { ImageView } from './ImageView'
import { StoryText } from './StoryText'

interface Options {
  /** All pictures of the story, see `extractImagesFromValue`. */
  images?: readonly StoryImage[]
  /** The reader's choice to see a disturbing picture is stored under this id. */
  storyId?: string
}

export const imagePlugin = ({ images, storyId }: Options): RenderPlugin => ({
  renderNode(props, _editor, next) {
    const { attributes, node, children } = props
    switch (node.type) {
      case 'figure':
        return (
          <View {...attributes} style={{ marginVertical: 10 }}>
            {groupTexts(StoryText, children)}
          </View>
        )
      case 'image': {
        const image = toStoryImage(node.data.get('image'))
        const blur = node.data.get('blur') === true
        return image && <ImageView image={image} images={images} storyId={storyId} blur={blur} />
      }
      case 'caption':
        return <ImageCaptionView {...props} />
      case 'photoseries': {
        const series = asRecords(node.data.get('images')).map(stored => {
          const { public_id: id, url: externalURL, title } = toStoryImage(stored) ?? {}
          return { id, externalURL, title }
        })
        return (
          <View {...attributes} flexGap={8}>
            {series.map((image, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the pictures of a document stay in place
              <ImageView key={index} image={image} images={series} />
            ))}
          </View>
        )
      }
      case 'gallery':
        return (
          <GalleryRendererView
            attributes={attributes}
            node={node}
            images={images}
            storyId={storyId}
          />
        )
      default:
        return next()
    }
  },
})

const ImageCaptionView = ({ attributes, children }: RenderNodeProps) => (
  <View {...attributes} marginTop={12} marginX={20}>
    <StoryText size="micro" colorScheme="secondary">
      {children}
    </StoryText>
  </View>
)
