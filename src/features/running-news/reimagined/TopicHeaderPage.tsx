import type { FindTopicBySlug } from '@/core/data/types'
import { colors, PremiumTopicCard, Tags, TopicCard, View } from '@/uikit2'

type Topic = NonNullable<FindTopicBySlug['FindTopicBySlug']>

/** The head of a topic's page. The kind of topic decides how it looks. */
export function TopicHeaderPage({ topic: { FindTopicBySlug: topic } }: { topic: FindTopicBySlug }) {
  if (!topic) return null
  if (topic.premiumAttributes) return <PremiumHeader {...topic} />
  const isOrdinary = !topic.isPremium && !topic.isEditorsPick
  return (
    <TopicCard
      variant="HERO"
      image={topic.coverMedia?.externalURL ?? ''}
      title={topic.name}
      configs={withoutAiLabel}
      summary={isOrdinary ? { type: 'raw', content: topic.description ?? '' } : undefined}
    />
  )
}

const withoutAiLabel = new Set(['HIDE AI LABEL'] as const)

/** Premium topics have their own colours. */
function PremiumHeader({ name, description, premiumAttributes }: Topic) {
  if (!premiumAttributes) return null
  const { primaryColor, secondaryColor, tertiaryColor, fontColor, links } = premiumAttributes
  return (
    <PremiumTopicCard
      variant="HERO"
      gradient={[
        { hexColor: secondaryColor ?? '#ffffff', position: 0, opacity: 100 },
        { hexColor: primaryColor ?? '#ffffff', position: 1, opacity: 100 },
      ]}
      imageLogo={premiumAttributes.showLogo ? premiumAttributes.logoMedia?.externalURL : undefined}
      title={premiumAttributes.showTitle ? name : undefined}
      description={description}
      textHexColor={fontColor ?? undefined}
    >
      {links && (
        <View flexDirection="row" flexWrap="wrap" flexGap={8}>
          {links.map(({ id, title }) => (
            <Tags
              key={id}
              title={title ?? ''}
              variant="custom"
              tagStyling={{ backgroundHexColor: tertiaryColor, contentHexColor: colors.white }}
            />
          ))}
        </View>
      )}
    </PremiumTopicCard>
  )
}
