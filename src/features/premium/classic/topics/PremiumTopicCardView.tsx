import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import type { PremiumTopic } from '@/core/data/types'
import { Gradient } from '@/platform/gradient'
import { CardNames, CardTypes, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Button, Icon, Image, LabelLink, Text, useUikit, View } from '@/uikit'
import { PremiumTopicStories } from './PremiumTopicStories'
import { getFontColor, getGradient, getLogo } from './topicStyle'

interface Props {
  topic: PremiumTopic
  /** The minimum height. Without it the card is as high as its content. */
  height?: number
  hasShadow: boolean
  cardPosition: number
  isCurrent: boolean
}

export const CARD_MARGIN = 20

/** The card of a premium topic, in the topic's own colours and with its first stories. */
export function PremiumTopicCardView({ topic, height, hasShadow, cardPosition, isCurrent }: Props) {
  const { toCDN } = useUikit()
  const navigation = useNavigation()
  const { trackEvent } = useTracking({
    card: CardTypes.PREMIUM_TOPIC_CARD,
    context: {
      card_name: CardNames.PREMIUM_TOPIC,
      card_position: cardPosition,
      additional_info: topic.id,
    },
  })
  if (!topic.premiumAttributes) return <View />

  const open = (part?: 'logo' | 'title' | 'description') => {
    const name = part ? EventTypes.CLICK_PREMIUM_TOPIC : EventTypes.CLICK_LOAD_MORE
    trackEvent({ name, context: { user_click: part } })
    navigation.navigate('TopicDetail', { slug: topic.slug })
  }
  const logo = getLogo(topic)
  const color = getFontColor(topic)
  return (
    <Gradient
      colors={getGradient(topic)}
      style={[styles.card, hasShadow && styles.shadow, { minHeight: height }]}
    >
      <View minHeight={250} flexAlignItems="center" flexJustifyContent="center">
        {logo ? (
          <LabelLink
            qaTag={topic.name ?? undefined}
            style={styles.logo}
            onClick={() => open('logo')}
          >
            <Image
              background={toCDN(logo, 'best', 720)}
              width={160}
              height={80}
              objectFit="contain"
            />
          </LabelLink>
        ) : null}
        {topic.premiumAttributes.showTitle && (
          <LabelLink onClick={() => open('title')}>
            <Text
              size="display-small"
              fontWeight="bold"
              textAlign="center"
              numberOfLines={2}
              style={{ color }}
            >
              {topic.name}
            </Text>
          </LabelLink>
        )}
        {topic.description ? (
          <LabelLink onClick={() => open('description')}>
            <Text textAlign="center" numberOfLines={4} style={{ color }}>
              {topic.description}
            </Text>
          </LabelLink>
        ) : null}
      </View>
      <PremiumTopicStories topic={topic} cardPosition={cardPosition} isCurrent={isCurrent} />
      <View flexAlignItems="center">
        <Button variant="text" size="x-small" onClick={() => open()}>
          <View flexDirection="row" flexAlignItems="center">
            <Text qaTag="loadmore-content" fontWeight="bold" style={{ color, marginRight: 8 }}>
              Lihat lebih banyak
            </Text>
            <Icon name="arrow-right" size="small" hexTintColor={color} />
          </View>
        </Button>
      </View>
    </Gradient>
  )
}

const styles = StyleSheet.create({
  card: { margin: CARD_MARGIN, padding: 20, borderRadius: 12, justifyContent: 'center' },
  shadow: { boxShadow: '0 6px 10px rgba(0, 0, 0, 0.2)' },
  logo: { marginBottom: 8 },
})
