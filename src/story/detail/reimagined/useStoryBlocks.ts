/*
 * Turns a story's stored document into the blocks that its page draws. It first looks up the
 * call-to-action card for the story's channel and topics, then hands that card, the view's flags
 * and media and a memoised embedOptions record to useParseDetailStoryDocument. The first element
 * of what the parser returns is the list of blocks, and a shared empty list takes its place when
 * there is none.
 */
import { useMemo } from 'react'
import { useFindActiveCTACardQuery } from '@/features/widgets/operations/FindActiveCTACardQuery'
import { FeatureFlagConstant, useFeature } from '@/shell/flags'
import {
  type DetailStoryConfigs,
  useParseDetailStoryDocument,
} from '@/story/render/reimagined/useParseDetailStoryDocument'
import type { LoadedStory } from '../useStoryHandler'
import type { StoryView } from './useComposeStoryViewContext'

/** The story's text in blocks, with the cards and banners that stand between them. */
export function useStoryBlocks(view: StoryView, tocOptions: DetailStoryConfigs['tocOptions']) {
  const { story } = view
  const channelID = story?.channel?.id
  // The card is asked for only once the channel's id is known and the view allows the card, so the
  // fallbacks in the variables merely satisfy their types.
  const ctaCard = useFindActiveCTACardQuery({
    variables: {
      channelID: channelID ?? '',
      topicIDs: story?.topics?.map(({ id }) => id) ?? [],
    },
    skip: !channelID || !view.showCTACardAutoEmbed,
  })
  const hasPromotion = useFeature().isActive(FeatureFlagConstant.PROMOTION_BUTTON_BANNER)
  // A new record would have the whole text drawn anew.
  const embedOptions = useMemo(
    () => ({
      isCleanView: false,
      targetingArguments: getTargetingArguments(story),
      story,
      qna: { onClickViewComment() {}, onClickSubmitComment() {} },
    }),
    [story],
  )
  // The fallback array lets the destructuring work when the parser returns nothing; blocks is then
  // undefined. The WA banner needs the feature flag and a collection outside LORVANTAPLUS, and a
  // story with no collection passes that second test.
  const [blocks] =
    useParseDetailStoryDocument({
      value: view.document ?? '',
      configs: {
        showAutoEmbed: view.showAutoEmbed,
        showBreakingNewsBanner: view.showBreakingNewsBanner,
        showWABanner: hasPromotion && story?.collection?.category !== 'LORVANTAPLUS',
        isCleanView: view.isCleanView,
        storyId: story?.id ?? '',
        ctaCardConfig: ctaCard.data?.FindActiveCTACard,
        leadMedia: view.leadMedia,
        allImages: view.allImages,
        topCoverMedia: view.topCoverMedia,
        embedOptions,
        tocOptions,
      },
    }) ?? []
  return blocks ?? noBlocks
}

/**
 * Kept outside the hook so that an empty result is the same array at each drawing and doesn't look
 * like a change to whoever compares it.
 */
const noBlocks: NonNullable<ReturnType<typeof useParseDetailStoryDocument>>[0] = []

/** What advertisers may ask for. */
export function getTargetingArguments(story: LoadedStory | undefined) {
  const { slug, channel, topics, collection } = story ?? {}
  // The slug 'banjir-besar-k12' gives 'k12' for STORY, its last part after a hyphen. Topics stay
  // separate lists of words: 'piala-dunia' and 'bola' give [['piala', 'dunia'], ['bola']].
  return new Map<string, string | string[][]>([
    ['PAGE_TYPE', 'article'],
    ['STORY', slug?.split('-').at(-1) ?? ''],
    ['CHANNEL', channel?.slug ?? ''],
    ['TOPIC', topics?.map(topic => topic.slug.split('-')) ?? []],
    ['COLLECTION', collection?.id ?? ''],
  ])
}
