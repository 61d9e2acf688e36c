import { useOpenAddress } from '@/navigation/useOpenAddress'
import { Gradient } from '@/platform/gradient'
import { CardNames, CardTypes, EventTypes } from '@/tracking/constants'
import { ScrollTracking } from '@/tracking/impressions/ScrollTracking'
import { useTracking } from '@/tracking/layer'
import { colors, Image, TagItem, Text, useUikit, View } from '@/uikit'
import type { PremiumAttributes, TopicRecord } from './TopicRecord'

interface Props {
  topic: TopicRecord
  premiumAttributes: PremiumAttributes
}

const LOGO_WIDTH = 160

/** The head of a premium topic's page, in the topic's own colours and with its links. */
export function PremiumTopicHeader({ topic, premiumAttributes: attributes }: Props) {
  const { toCDN } = useUikit()
  const logo = attributes.showLogo ? attributes.logoMedia : undefined
  const promoted = (attributes.enableLinks && attributes.links) || []
  const fontStyle = { color: attributes.fontColor || colors.white }
  const topColor = attributes.primaryColor || colors.darkBlue60
  return (
    <Gradient colors={[topColor, attributes.secondaryColor || topColor]}>
      <View flexAlignItems="center" padding={[32, 20, 40]}>
        {logo?.externalURL ? (
          <View marginBottom={16}>
            <Image
              background={toCDN(logo.externalURL, 'best', 720)}
              width={LOGO_WIDTH}
              height={(LOGO_WIDTH * (logo.height || 1)) / (logo.width || 1)}
              objectFit="contain"
            />
          </View>
        ) : null}
        {attributes.showTitle && (
          <View marginBottom={8}>
            <Text size="display-small" fontWeight="bold" textAlign="center" style={fontStyle}>
              {topic.name}
            </Text>
          </View>
        )}
        <Text textAlign="center" style={fontStyle}>
          {topic.description}
        </Text>
      </View>
      {promoted.length > 0 && (
        <View
          flexDirection="row"
          flexJustifyContent="center"
          padding={[0, 20, 40]}
          style={wrapping}
        >
          {promoted.map((link, index) => (
            <PromotedLink
              key={link.id}
              link={link}
              index={index}
              color={attributes.tertiaryColor}
            />
          ))}
        </View>
      )}
      <View height={40} backgroundColorScheme="primary" style={sheet} />
    </Gradient>
  )
}

interface LinkProps {
  link: NonNullable<PremiumAttributes['links']>[number]
  index: number
  color: string | null
}

function PromotedLink({ link, index, color }: LinkProps) {
  const openAddress = useOpenAddress()
  const card = CardTypes.PROMOTED_LINK_CARD
  const context = {
    card_name: CardNames.PROMOTED_LINK,
    card_position: 1,
    object_position: index + 1,
    additional_info: link.id,
  }
  const { trackEvent } = useTracking({ card, context })
  const open = () => {
    trackEvent({ name: EventTypes.CLICK_PROMOTED_LINK, context: { menu_name: link.title } })
    if (link.path) openAddress(link.path)
  }
  return (
    <ScrollTracking
      id={`promotedLink-${link.id}-${index}`}
      index={0}
      scrollType={EventTypes.SCROLL_VIEW_PROMOTED_LINK}
      card={card}
      context={context}
    >
      <TagItem
        qaTag={`promoted-link-${index}`}
        variant="custom"
        title={link.title ?? ''}
        containerStyle={{ borderRadius: 8, backgroundColor: color || colors.red }}
        onClick={open}
      />
    </ScrollTracking>
  )
}

const wrapping = { flexWrap: 'wrap', gap: 4 } as const
// The sheet ends one point below the gradient. Otherwise a thin line of the gradient is visible there when heights are
// rounded.
const sheet = { borderTopLeftRadius: 25, borderTopRightRadius: 25, marginBottom: -1 }
