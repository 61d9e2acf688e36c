/*
 * Shows the gallery with different numbers of pictures, then blurred.
 */
import { Gallery, Text, View } from '@/uikit2'
import { picture } from '../pictures'

/**
 * Seven names, to match the largest count below. `slice` would quietly return fewer pictures than
 * the caption says if this list were shorter.
 */
const scenes = ['pasar', 'pantai', 'sawah', 'gunung', 'kotamalam', 'stadion', 'kopi']
const pictures = scenes.map(scene => picture(`${scene}-galeri`))

export default function SecondGallery() {
  return (
    <View flexGap={20}>
      {[7, 4, 3, 2].map(count => (
        <View key={count} flexGap={8}>
          <Text>{count}</Text>
          <Gallery
            imageUrls={pictures.slice(0, count)}
            onImageClick={() => {}}
            onMoreImageClick={() => {}}
          />
        </View>
      ))}
      <Gallery imageUrls={pictures.slice(0, 5)} blur={400} />
    </View>
  )
}
