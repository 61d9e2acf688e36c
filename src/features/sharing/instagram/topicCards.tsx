import { StyleSheet } from 'react-native'
import type { FindTopicBySlug } from '@/core/data/types'
import { Gradient } from '@/platform/gradient'
import { colors, Image, Text, useTheme, useUikit, View } from '@/uikit'
import {
  AutoHeightImage,
  type CardProps,
  CardText,
  reportTo,
  ShareCardContainer,
} from './cardParts'

interface Props extends CardProps {
  topic: NonNullable<FindTopicBySlug['FindTopicBySlug']>
}

export function EditorsPickTopicInstagramShare({ topic, onLoadEnd }: Props) {
  const { toCDN, getUrl } = useUikit()
  const { common } = useTheme()
  const cover = topic.coverMedia?.externalURL
  const { revisedSummary, generatedSummary } = topic.publishedSummary ?? {}
  return (
    <ShareCardContainer flexAlignItems="center" flexJustifyContent="center">
      <Image background={toCDN(cover, 'best', 360, [9, 16], 100)} style={StyleSheet.absoluteFill} />
      <View width="80%" style={{ gap: 16 }}>
        <View backgroundColor={common.background.primary} style={[styles.block, styles.panel]}>
          <Image
            background={getUrl('assets/logos/lorvanta-new-light.png')}
            width={130}
            height={73.125}
            objectFit="contain"
          />
          <Image
            background={toCDN(cover, 'best', 360, [1, 1])}
            width={360}
            height={360}
            style={{ borderRadius: 8 }}
            {...reportTo(onLoadEnd)}
          />
          <CardText size="display-small" fontWeight="bold" textAlign="center">
            {topic.name}
          </CardText>
          <CardText family="serif" textAlign="center" numberOfLines={7}>
            {revisedSummary || generatedSummary}
          </CardText>
        </View>
        <Invitation
          text="Baca selengkapnya di platform"
          size="extra-large"
          fill={colors.cyanDark}
        />
      </View>
    </ShareCardContainer>
  )
}

export function PremiumTopicInstagramShare({ topic, onLoadEnd }: Props) {
  const { toCDN } = useUikit()
  const { common } = useTheme()
  const look = topic.premiumAttributes
  const plain = colors[common.background.primary]
  const gradient = [look?.primaryColor || plain, look?.secondaryColor || plain]
  const style = { color: look?.fontColor || colors[common.component.text] }
  const text = { family: 'serif', textAlign: 'center', style } as const
  const logo = look?.showLogo && look.logoMedia?.externalURL
  return (
    <ShareCardContainer flexAlignItems="center" flexJustifyContent="center">
      <Gradient colors={gradient} style={StyleSheet.absoluteFill} />
      <View width={460} style={{ gap: 16 }}>
        <View style={styles.block}>
          <Image
            background={toCDN(topic.coverMedia?.externalURL, 'best', 460, [46, 26])}
            width={460}
            height={260}
            {...reportTo(onLoadEnd)}
          />
          <Gradient colors={gradient} style={[styles.panel, { flexGrow: 1 }]}>
            {logo ? <AutoHeightImage background={toCDN(logo, 'best', 200)} width={160} /> : null}
            {look?.showTitle && (
              <CardText {...text} size="display-semilarge" fontWeight="bold">
                {topic.name}
              </CardText>
            )}
            <CardText {...text} size="extra-large" numberOfLines={7}>
              {topic.description}
            </CardText>
          </Gradient>
        </View>
        <Invitation
          text="Baca selengkapnya di"
          size="display-small"
          fill={look?.tertiaryColor || plain}
        />
      </View>
    </ShareCardContainer>
  )
}

interface InvitationProps {
  text: string
  size: 'extra-large' | 'display-small'
  fill: string
}

const Invitation = ({ text, size, fill }: InvitationProps) => (
  <View padding={16} borderRadius={16} style={{ backgroundColor: fill }}>
    <Text allowFontScaling={false} size={size} color="white" textAlign="center">
      {text}{' '}
      <Text size={size} color="white" fontWeight="bold">
        lorvanta
      </Text>
    </Text>
  </View>
)

const styles = StyleSheet.create({
  block: { minHeight: 400, borderRadius: 16, overflow: 'hidden' },
  panel: { alignItems: 'center', gap: 12, padding: 24 },
})
