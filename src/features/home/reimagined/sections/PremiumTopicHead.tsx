import type { Topic } from '@/core/data/types'
import { toAppPath } from '@/core/resolveAddress'
import { colors, PremiumTopicCard, Tags, View } from '@/uikit2'

interface Props {
  topic: Topic
  attributes: NonNullable<Topic['premiumAttributes']>
}

/** The head of a premium topic's section in a feed, in the topic's colours and with its links. */
export function PremiumTopicHead({ topic, attributes }: Props) {
  const { primaryColor, secondaryColor, tertiaryColor, fontColor, links } = attributes
  return (
    <PremiumTopicCard
      variant="HERO"
      to={`/topic/${topic.slug}`}
      label={[topic.name, topic.description].filter(Boolean).join('. ')}
      gradient={[
        { hexColor: primaryColor ?? '#ffffff', position: 0, opacity: 100 },
        { hexColor: secondaryColor ?? '#ffffff', position: 1, opacity: 100 },
      ]}
      imageLogo={attributes.showLogo ? (attributes.logoMedia?.externalURL ?? '') : ''}
      title={attributes.showTitle ? topic.name : undefined}
      description={topic.description}
      textHexColor={fontColor ?? undefined}
    >
      {links?.length ? (
        <View flexDirection="row" flexWrap="wrap" flexGap={8}>
          {links.map(({ id, title, path }) => (
            <Tags
              key={id}
              title={title ?? ''}
              variant="custom"
              tagStyling={{ backgroundHexColor: tertiaryColor, contentHexColor: colors.white }}
              buttonConfig={{ to: toAppPath(path) }}
            />
          ))}
        </View>
      ) : null}
    </PremiumTopicCard>
  )
}
