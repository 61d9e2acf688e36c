import type { ReactNode } from 'react'
import { View as NativeView, StyleSheet } from 'react-native'
import { Gradient } from '@/platform/gradient'
import { Icon } from '../../core/primitives/Icon'
import { Image } from '../../core/primitives/Image'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { colors } from '../../core/theme/colors'
import { useUikit } from '../../core/UikitContext'
import { Thumbnail } from '../../media/Thumbnail'
import type { NewsCardImage } from '../news/newsCardTypes'
import { firstSource } from '../news/useCardPicture'
import { OptionalLink } from '../OptionalLink'

interface Props {
  title?: string
  summary?: string
  path?: string
  image?: NewsCardImage
  /**
   * "PLACEHOLDER" shows a skeleton, "PINNED" the breaking-news logo, "LIVE" the label "Live Update", "ROUNDED" round
   * corners. "HIDE SUMMARY" hides the summary. With "DISABLE WRAPPER NAVIGATION" only the texts open `path`, not the
   * whole card.
   */
  configs?: ReadonlySet<string>
  /** The period that the collection covers. It is shown instead of the logo. */
  period?: string
  /** Rendered below the summary. */
  footer?: ReactNode
  followButton?: ReactNode
  onClick?: () => void
  /**
   * The height of the dark background behind the texts, as a share of the card's height. Above it the picture gradually
   * becomes visible.
   */
  gradientHeight?: number
}

/** The header of a running-news collection. */
export function RunningNewsHeroCard(props: Props) {
  const { title, summary, path, image, configs = none, period, footer, followButton } = props
  const { gradientHeight = 0.4 } = props
  const { toCDN } = useUikit()
  const placeholder = configs.has('PLACEHOLDER')
  const link = Boolean(path) && {
    to: path,
    opacity: 1,
    disabled: placeholder,
    onClick: () => props.onClick?.(),
  }
  return (
    <OptionalLink link={!configs.has('DISABLE WRAPPER NAVIGATION') && link}>
      <View borderRadius={configs.has('ROUNDED') ? 8 : 0} backgroundColor="darkBlue60">
        <NativeView style={styles.picture}>
          <Thumbnail
            variant="square"
            src={placeholder ? '' : toCDN(firstSource(image), 'best', 480)}
          />
          {/* `gradientHeight` is a share of a card with short texts, which is 1.25 times as high as the picture.
              Longer texts must not move the gradient. */}
          <Gradient
            colors={['rgba(10, 45, 68, 0)', darkBlue, darkBlue]}
            locations={[0, Math.min(1.25 * (1 - gradientHeight), 1), 1]}
            style={StyleSheet.absoluteFill}
          />
        </NativeView>
        <View zIndex={1} marginTop={-120} minHeight={200} padding={[60, 20, 20]}>
          <TopLabel period={period} configs={configs} />
          <OptionalLink link={link}>
            <View marginY={12}>
              <Text size="extra-large" fontWeight="bold" color="white" placeholder={placeholder}>
                {title}
              </Text>
            </View>
            {!configs.has('HIDE SUMMARY') && (
              <Text size="small" family="serif" color="white" placeholder={placeholder}>
                {summary}
              </Text>
            )}
          </OptionalLink>
          {footer}
        </View>
        {configs.has('LIVE') && <LiveMark />}
        {followButton && <NativeView style={styles.followButton}>{followButton}</NativeView>}
      </View>
    </OptionalLink>
  )
}

function TopLabel({ period, configs = none }: Pick<Props, 'period' | 'configs'>) {
  const { getUrl } = useUikit()
  const placeholder = configs.has('PLACEHOLDER')
  if (period) {
    return (
      <NativeView style={styles.period}>
        <Text size="micro" fontWeight="bold" color="white" placeholder={placeholder}>
          {period}
        </Text>
      </NativeView>
    )
  }
  if (placeholder || !configs.has('PINNED')) return null
  const logo = getUrl('assets/logos/breaking-news-v2-white.png')
  return <Image background={logo} width={107} height={32} objectFit="contain" />
}

const LiveMark = () => (
  <NativeView style={styles.live}>
    <Icon name="radio" size="micro" tintColor="white" style={{ marginRight: 8 }} />
    <View paddingTop={2}>
      <Text size="micro" fontWeight="medium" color="white">
        Live Update
      </Text>
    </View>
  </NativeView>
)

const none: ReadonlySet<string> = new Set()
const darkBlue = 'rgb(10, 45, 68)'

const styles = StyleSheet.create({
  picture: { width: '100%', height: 320, overflow: 'hidden' },
  period: {
    alignSelf: 'flex-start',
    paddingTop: 6,
    paddingBottom: 4,
    paddingHorizontal: 8,
    borderRadius: 30,
    backgroundColor: colors.gray90,
  },
  live: {
    position: 'absolute',
    top: 20,
    left: 20,
    zIndex: 9,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 30,
    backgroundColor: colors.red,
  },
  followButton: { position: 'absolute', top: 20, right: 20, zIndex: 9 },
})
