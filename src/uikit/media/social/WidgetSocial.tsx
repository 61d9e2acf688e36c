/*
 * Draws a post as a square: the picture, a dark gradient over it that keeps the white text
 * readable, and on top of that the type's icon, the date, the caption and the counts. The whole
 * square is a single press target. Its handler `open` hands the address to the platform and then
 * calls `onClick`, without waiting for the outcome.
 */
import { StyleSheet, TouchableOpacity } from 'react-native'
import { Gradient } from '@/platform/gradient'
import { links } from '@/platform/links'
import { Icon } from '../../core/primitives/Icon'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { useUikit } from '../../core/UikitContext'
import { formatCount } from '../../core/utils/formatCount'
import { type DateValue, formatDate } from '../../core/utils/formatDate'
import { activeOpacity } from '../../core/utils/uikitConstants'
import { Thumbnail } from '../Thumbnail'

export interface WidgetSocialProps {
  /** The width and height. */
  width: number
  imageURL?: string | null
  /**
   * A post less than a day old shows its age instead of the date, such as "2 jam lalu" after two
   * hours.
   */
  publishedAt?: DateValue | null
  /**
   * For a count of 0 the number is left out, but its icon stays.
   */
  statistic: { likeCount: number; commentCount: number }
  caption?: string | null
  /** "image", "carousel_album" or "video". The last two are marked with an icon. */
  postType?: string
  /** The post's web address. */
  to?: string | null
  /**
   * Called on each press, even if there is no address or it can't be opened.
   */
  onClick?: () => void
}

/** A post from a social network. A press opens the post outside the app. */
export function WidgetSocial(props: WidgetSocialProps) {
  const { width, imageURL, publishedAt, statistic, caption, postType, to, onClick } = props
  const { toCDN } = useUikit()
  const open = () => {
    // The promise is rejected if no app can open the address. Without the `catch` that would be an
    // unhandled rejection.
    if (to) links.openURL(to).catch(() => {})
    onClick?.()
  }
  return (
    <TouchableOpacity accessibilityRole="link" activeOpacity={activeOpacity} onPress={open}>
      <View width={width} height={width} borderRadius={12}>
        <Thumbnail src={toCDN(imageURL, 'best', 480)} variant="square" size={width} />
        <Gradient colors={shade} style={styles.cover}>
          <View flexAlignItems="flex-end" minHeight={16}>
            {postType !== 'image' && (
              <Icon
                name={postType === 'carousel_album' ? 'union' : 'subtract'}
                size="x-small"
                tintColor="white"
              />
            )}
          </View>
          <View>
            <Text size="micro" color="gray20">
              {formatDate(publishedAt, 'd MMM yyyy', { withAfterwardsCopyIfLessThanOneDay: true })}
            </Text>
            <View marginTop={8} marginBottom={16}>
              <Text size="micro" color="white" numberOfLines={3}>
                {caption}
              </Text>
            </View>
            <View flexDirection="row" flexAlignItems="center" minHeight={20}>
              <Count icon="like" count={statistic.likeCount} />
              <View marginLeft={16}>
                <Count icon="comment" count={statistic.commentCount} />
              </View>
            </View>
          </View>
        </Gradient>
      </View>
    </TouchableOpacity>
  )
}

/**
 * An icon with its count. The comparison `count > 0` matters: with `count &&`, a 0 would itself be
 * rendered outside a `Text`, which React Native doesn't allow.
 */
function Count({ icon, count }: { icon: string; count: number }) {
  return (
    <View flexDirection="row" flexAlignItems="center">
      <Icon name={icon} size="small" tintColor="white" />
      {count > 0 && (
        <View marginLeft={8}>
          <Text size="micro" color="white">
            {formatCount(count)}
          </Text>
        </View>
      )}
    </View>
  )
}

/**
 * Black throughout, with just the opacity rising, so the picture shows through fully at one end
 * and hardly at the other.
 */
const shade = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.9)']

/**
 * `space-between` pushes the type's icon to the top edge and the block with date, caption and
 * counts to the bottom. The icon's row keeps a minimum height, so an image without an icon has the
 * same layout.
 */
const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, padding: 16, justifyContent: 'space-between' },
})
