import type { StoryMini } from '@/core/data/types'
import { NewsCardView } from '@/features/feed/NewsCardView'
import { CardNames, CardTypes } from '@/tracking/constants'
import { Heading, NewsCardSnapgramContainer, View } from '@/uikit'

export const SectionType = { PINNED: 0, GALLERY: 1, POLLING: 2 } as const
export type SectionType = (typeof SectionType)[keyof typeof SectionType]

const sections = {
  [SectionType.PINNED]: {
    title: '',
    cardName: CardNames.PIN_STORY,
    cardType: CardTypes.MULTIPLE_CARD,
  },
  [SectionType.GALLERY]: {
    title: 'Kumpulan Foto',
    cardName: CardNames.GALLERY,
    cardType: CardTypes.GALLERY_CARD,
  },
  [SectionType.POLLING]: {
    title: 'Polling',
    cardName: CardNames.EMBED_POLLING,
    cardType: CardTypes.POLLING_CARD,
  },
}

interface Props {
  sectionType: SectionType
  /** The index of the section in the list. */
  cardIndex: number
  stories: StoryMini[]
  headingAccentColor?: string
}

/** The stories that the newsroom has selected for a premium topic, in big cards with galleries and polls. */
export function PremiumTopicGalleryStories({ headingAccentColor, ...props }: Props) {
  if (props.stories.length === 0) return null
  const { title } = sections[props.sectionType]
  if (!title) return <NewsCardsHorizontalView {...props} />
  return (
    <View paddingX={12}>
      <Heading hexColor={headingAccentColor}>{title}</Heading>
      <NewsCardsHorizontalView {...props} />
    </View>
  )
}

function NewsCardsHorizontalView({ sectionType, cardIndex, stories }: Props) {
  const { cardName, cardType } = sections[sectionType]
  const isPinned = sectionType === SectionType.PINNED
  const getMargins = (index: number) => ({
    marginLeft: index === 0 ? 20 : 6,
    marginRight: index === stories.length - 1 ? 20 : 6,
  })
  return (
    <NewsCardSnapgramContainer
      configs={isPinned ? swipeConfigs : buttonConfigs}
      containerPadding={isPinned ? 6 : 0}
      itemEdgePadding={isPinned ? 14 : 0}
    >
      {stories.map((story, objectIndex) => (
        <View key={story.id} {...(isPinned && getMargins(objectIndex))}>
          <NewsCardView
            variant="BIG"
            story={story}
            unindentContent={isPinned}
            trackingData={{
              cardType,
              cardName,
              cardIndex,
              objectIndex,
              objectGroupCount: stories.length,
            }}
          />
        </View>
      ))}
    </NewsCardSnapgramContainer>
  )
}

const swipeConfigs = new Set(['HIDE_INDICATOR'])
const buttonConfigs = new Set(['HIDE_INDICATOR', 'FULL_WIDTH', 'USE_BUTTON_CONTROL'])
