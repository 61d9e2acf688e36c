import { StyleSheet } from 'react-native'
import { Gradient } from '@/platform/gradient'
import { settings } from '@/settings'
import { Icon } from '../../core/primitives/Icon'
import { View } from '../../core/primitives/View'
import { matchFacebookURL } from '../../core/utils/siteMatchers'
import { Thumbnail } from '../../media/Thumbnail'
import { CardContent } from './CardContent'
import { type HeroRatio, heroMapRatio } from './newsCardLabelMaps'
import type { NewsCardProps } from './newsCardTypes'
import { firstSource, useCardPicture } from './useCardPicture'

/** A story card with the text on the lower part of the picture. */
export function HeroNewsCard({ content, image, variant, footer, onNavigate }: NewsCardProps) {
  const ratioName = isHeroRatio(image?.ratio) ? image.ratio : 'square'
  const { width, height } = heroMapRatio[ratioName]
  const source = firstSource(image)
  const picture = useCardPicture(content, {
    source: !source || matchFacebookURL(source) ? getPlaceholderURL(width, height) : source,
    width: 480,
    ratio: [width, height],
    blur: 150,
  })
  return (
    <View>
      <Thumbnail
        {...picture}
        variant={ratioName}
        rounded
        icon={
          content.configs.has('DISTURBING IMAGE') && (
            <Icon name="eye-off" size="large" tintColor="white" />
          )
        }
      />
      <Gradient colors={shade} style={styles.shade}>
        <View zIndex={2} padding={16}>
          <CardContent
            content={content}
            variant={variant}
            footer={footer}
            onNavigate={onNavigate}
          />
        </View>
      </Gradient>
    </View>
  )
}

const isHeroRatio = (name = ''): name is HeroRatio => name in heroMapRatio

const getPlaceholderURL = (width: number, height: number) =>
  `${settings.PUBLIC_CDN_HOST}/image/upload/fl_progressive,fl_lossy,c_fill,q_auto:best,w_160,ar_${width}:${height}/v1512588408/placeholder.jpg`

const shade = [
  'rgba(0, 0, 0, 0.0)',
  'rgba(0, 0, 0, 0.0)',
  'rgba(0, 0, 0, 0.45)',
  'rgba(0, 0, 0, 0.9)',
]

const styles = StyleSheet.create({
  shade: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', borderRadius: 6 },
})
