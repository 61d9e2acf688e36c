/*
 * Shows single thumbnails and grouped ones, with stand-alone pictures, videos and a missing
 * picture among them. Picture addresses come from `picture`, which takes a name. The variants are
 * read from the kit's own table, while the gallery samples share one list of five pictures.
 */
import { Badge, GalleryThumbnail, Space, Thumbnail } from '@/uikit'
import { type ThumbnailVariant, thumbnailVariants } from '@/uikit/media/thumbnailVariants'
import { picture } from '../pictures'
import { Sample } from '../Sample'

/**
 * Reading the keys means a variant added to the kit shows up here by itself. `Object.keys` is
 * typed as `string[]`, hence the cast.
 */
const variants = Object.keys(thumbnailVariants) as ThumbnailVariant[]
const gallery = ['pasar-a', 'pantai-b', 'hutan-c', 'kota-d', 'sawah-e'].map(name => ({
  src: picture(name),
}))

/**
 * The video that plays in place has its address made from a picture's by swapping `.jpg` for
 * `.mp4`. That works only while `picture` returns an address containing `.jpg`; otherwise
 * `replace` hands it back unchanged.
 */
export default function FirstThumbnails() {
  return (
    <>
      <Sample name="Thumbnail: variants">
        <Space direction="horizontal" size="small" flexWrap="wrap" flexAlignItems="flex-end">
          {variants.map(variant => (
            <Thumbnail
              key={variant}
              src={picture('pantai-b')}
              variant={variant}
              size={80}
              rounded
            />
          ))}
        </Space>
      </Sample>
      <Sample name="Thumbnail: with an icon, and without a picture">
        <Thumbnail
          src={picture('pasar-a')}
          variant="ultra-wide"
          icon={<Badge text="3" backgroundColor="red" />}
          iconPosition="bottom-left"
        />
        <Thumbnail variant="super-ultra-wide" />
      </Sample>
      <Sample name="Thumbnail: the still picture of a video, and a video that plays in place">
        <Thumbnail src="https://www.youtube.com/watch?v=lrvContoh01" variant="wide" rounded />
        <Thumbnail
          src={picture('video-a').replace('.jpg', '.mp4')}
          variant="wide"
          enablePlayVideo
        />
      </Sample>
      <Sample name="GalleryThumbnail: five pictures, two, and blurred ones">
        <GalleryThumbnail images={gallery} />
        <GalleryThumbnail images={gallery.slice(0, 2)} />
        <GalleryThumbnail images={gallery} configs={new Set(['BLUR'])} />
      </Sample>
    </>
  )
}
