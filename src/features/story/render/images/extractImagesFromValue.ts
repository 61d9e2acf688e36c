import { asRecord, asRecords } from '@/document/engine/readValue'
import type { StoredDocument } from '@/document/engine/types'
import { type StoryImage, toStoryImage } from './StoryImage'

/** All pictures of a story's figures and galleries, in reading order. */
export function extractImagesFromValue(value: StoredDocument | null | undefined): StoryImage[] {
  return asRecords(asRecord(value?.document)?.nodes)
    .flatMap(node => {
      if (node.type === 'gallery') return imagesOfGallery(node)
      return node.type === 'figure' ? [imageOfFigure(node)] : []
    })
    .filter(image => image !== undefined)
}

type Node = Readonly<Record<string, unknown>>

const imagesOfGallery = (gallery: Node) =>
  asRecords(asRecord(gallery.data)?.galleryMedias).map(({ media, caption }) => {
    const image = toStoryImage(media)
    return image && { ...image, description: typeof caption === 'string' ? caption : '' }
  })

function imageOfFigure(figure: Node) {
  const [first] = asRecords(figure.nodes)
  return first?.object === 'block' && first.type === 'image'
    ? toStoryImage(asRecord(first.data)?.image)
    : undefined
}
