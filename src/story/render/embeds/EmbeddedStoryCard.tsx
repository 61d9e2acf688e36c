/*
 * Draws a row with a story's title, its source and a square picture, and leads to the story when
 * pressed. The same layout serves while the story is still missing: the texts become placeholders,
 * the picture's frame is kept and the button is disabled with no target. Once loaded, a story
 * without a lead picture gives that room to its title.
 */
import type { StoryMini } from '@/core/data/types'
import { BaseButton, Image, Text, useUikit, View } from '@/uikit2'

interface Props {
  /** Without one the card shows that it is loading. */
  story?: StoryMini
  onNavigate?: () => void
}

/** Another story, small enough to stand inside a text. */
export function EmbeddedStoryCard({ story, onNavigate }: Props) {
  const { toCDN } = useUikit()
  const picture = story?.leadMedia?.[0]?.externalURL
  // The publisher goes before the author, as in getStoryPath, so the name shown belongs to the
  // address opened.
  const source = story?.publisher ?? story?.author
  return (
    <BaseButton
      to={story && getStoryPath(story)}
      onClick={onNavigate}
      disabled={!story}
      accessibilityLabel={story?.title ?? undefined}
    >
      <View
        flexDirection="row"
        flexGap={12}
        padding={12}
        borderRadius={6}
        backgroundColorScheme="secondary"
      >
        <View flex={1} flexGap={4}>
          <Text fontWeight="bold" numberOfLines={3} placeholder={!story}>
            {story ? story.title : loadingTitle}
          </Text>
          <Text size="micro" colorScheme="secondary" numberOfLines={1} placeholder={!story}>
            {source?.name ?? ''}
          </Text>
        </View>
        {(picture || !story) && (
          <Image
            background={toCDN(picture, 'good', 240, [1, 1])}
            width={72}
            height={72}
            rounded
            defaultBackground="gray30"
          />
        )}
      </View>
    </BaseButton>
  )
}

const loadingTitle = 'Judul tulisan yang sedang dimuat untuk pembaca'

/**
 * A story 'banjir-k12' of the publisher 'warta' gives '/warta/banjir-k12'. Without a publisher the
 * author's username takes the first place.
 */
export const getStoryPath = ({ publisher, author, slug }: StoryMini) =>
  `/${publisher?.slug ?? author?.username}/${slug}`
