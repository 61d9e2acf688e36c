/*
 * Picks a varied set of cards out of one large page of the sandbox's feed. Records are labelled by
 * their features, and `firstOfEach` keeps one record for each label, so the cards shown depend on
 * what the feed holds. Ordinary stories are labelled by `describe` and other records by `kindOf`.
 * The same label functions supply most of the captions that `Framed` prints above the cards.
 */
import type { StoryMini } from '@/core/data/types'
import { useFindContentFeedQuery } from '@/features/home/operations/FindContentFeedQuery'
import { AudioStoryFeedCard } from '@/features/home/reimagined/cards/AudioStoryFeedCard'
import { InternalVideoPlayer } from '@/features/home/reimagined/cards/InternalVideoPlayer'
import { QuickStoryCardView } from '@/features/home/reimagined/cards/QuickStoryCardView'
import { StoryCardView } from '@/features/home/reimagined/cards/StoryCardView'
import { StoryMediaCardType } from '@/features/home/reimagined/cards/StoryMediaCardType'
import { VideoStoryCardView } from '@/features/home/reimagined/cards/VideoStoryCardView'
import { Separator, Text, View } from '@/uikit2'
import { SandboxData } from '../SandboxData'

/**
 * Cards with content from the sandbox's feed: one for each kind of story, quick story, video story and audio story, and
 * one story in every `StoryMediaCardType`.
 */
export default function HomeCards() {
  // `Cards` is a component of its own so that its query hook runs beneath `SandboxData`.
  return (
    <SandboxData>
      <Cards />
    </SandboxData>
  )
}

function Cards() {
  const { data, error } = useFindContentFeedQuery({
    variables: { size: 300, cursorType: 'PAGE' },
  })
  if (error) return <Text>{error.message}</Text>
  // Empty until the data arrives, so the page is blank while loading.
  const records = data?.FindContentFeed?.edges.map(({ object }) => object) ?? []
  // Also drops null records, so the code below can read story fields without checking for them.
  const stories = records.filter(record => record?.__typename === 'Story')
  // One story with a picture first is reused for each forced media type, so those cards differ in
  // layout alone. If there is none, that group is left out.
  const withPicture = stories.find(({ leadMedia }) => leadMedia?.[0]?.mediaType === 'IMAGE')
  return (
    <View style={{ marginHorizontal: -16 }}>
      {firstOfEach(stories, describe).map(story => (
        <Framed key={story.id} name={describe(story)}>
          <StoryCardView story={story} />
        </Framed>
      ))}
      {withPicture &&
        Object.values(StoryMediaCardType).map(forceMediaType => (
          <Framed key={forceMediaType} name={`forced: ${forceMediaType}`}>
            <StoryCardView story={withPicture} options={{ forceMediaType }} />
          </Framed>
        ))}
      {firstOfEach(records, record => `${record?.__typename} ${kindOf(record)}`).map(record => {
        // The records here still include stories and nulls; they fall through to `default`, as the
        // stories were drawn above.
        switch (record?.__typename) {
          case 'QuickStory':
            return (
              <Framed key={record.id} name={`quick story: ${kindOf(record)}`}>
                <QuickStoryCardView quickStory={record} />
              </Framed>
            )
          case 'VideoStory':
            return (
              <Framed key={record.id} name="video story, and its video to be played in place">
                <VideoStoryCardView video={record} />
                <InternalVideoPlayer videoID={record.video?.id ?? ''} />
                <InternalVideoPlayer
                  videoID={record.video?.id ?? ''}
                  configs={{ showCoverOnPause: true }}
                />
              </Framed>
            )
          case 'AudioStory':
            return (
              <Framed key={record.id} name="audio story">
                <AudioStoryFeedCard audioStory={record} />
              </Framed>
            )
          default:
            return null
        }
      })}
    </View>
  )
}

function Framed({ name, children }: { name: string; children: React.ReactNode }) {
  return (
    <View>
      <Text size="micro" colorScheme="secondary" marginLeft={20}>
        {name}
      </Text>
      {children}
      <Separator size="small" />
    </View>
  )
}

/**
 * Both the caption and the key for telling stories apart, so a feature added here also adds cards.
 * `filter(Boolean)` drops what is absent: an internal author's story with a picture and a
 * three-picture gallery gives "newsroom, IMAGE, Gallery, 3", while a gallery of 0 loses its
 * number. Only the first media and the first add-on count.
 */
function describe(story: StoryMini) {
  const addOn = story.storyAddOns?.[0]?.object
  return [
    story.publisher ? 'publisher' : story.author?.isInternal ? 'newsroom' : 'reader',
    story.leadMedia?.[0]?.mediaType ?? 'no media',
    addOn?.__typename,
    addOn?.__typename === 'Gallery' && addOn.galleryMedias?.length,
    story.overviewSummary && 'summary',
    story.isAgeRestrictedContent && '18+',
    story.internalTags?.length && 'disturbing',
  ]
    .filter(Boolean)
    .join(', ')
}

/**
 * A record whose `object` is null counts as 'text'. One without that field gives an empty label,
 * as does a null record.
 */
function kindOf(record: { __typename: string } | null) {
  return record && 'object' in record
    ? ((record.object as { __typename?: string } | null)?.__typename ?? 'text')
    : ''
}

/**
 * A `Map` keeps the last item set for a name, so the list is reversed first to make the earliest
 * one win. The result is ordered by each name's last appearance: items a1, b1, a2 give b1, a1.
 * `toReversed` copies, so the query's own array isn't reordered.
 */
function firstOfEach<Item>(items: Item[], nameOf: (item: Item) => string) {
  return [...new Map(items.toReversed().map(item => [nameOf(item), item])).values()].toReversed()
}
