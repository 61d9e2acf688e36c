import { Badge, GalleryThumbnail, Space, Thumbnail } from '@/uikit'
import { type ThumbnailVariant, thumbnailVariants } from '@/uikit/media/thumbnailVariants'
import { picture } from '../secondPictures'

const variants = Object.keys(thumbnailVariants) as ThumbnailVariant[]
const gallery = ['pasar-a', 'pantai-b', 'hutan-c', 'kota-d', 'sawah-e'].map(name => ({
  src: picture(name),
}))

export default function FirstThumbnails() {
  return (
    <Space direction="vertical" size={12}>
      <Thumbnail
        src={picture('pasar-a')}
        variant="ultra-wide"
        icon={<Badge text="3" backgroundColor="red" />}
        iconPosition="bottom-left"
      />
      <Space direction="horizontal" size="small" flexWrap="wrap" flexAlignItems="flex-end">
        {variants.map(variant => (
          <Thumbnail key={variant} src={picture('pantai-b')} variant={variant} size={80} rounded />
        ))}
      </Space>
      <Thumbnail variant="super-ultra-wide" />
      <Thumbnail src="https://www.youtube.com/watch?v=lrvContoh01" variant="wide" rounded />
      <Thumbnail src={picture('video-a').replace('.jpg', '.mp4')} variant="wide" enablePlayVideo />
      <GalleryThumbnail images={gallery} />
      <GalleryThumbnail images={gallery.slice(0, 2)} />
      <GalleryThumbnail images={gallery} configs={new Set(['BLUR'])} />
    </Space>
  )
}
