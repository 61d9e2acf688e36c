import type { Channel } from '@/core/data/types'
import { paramsOf } from '@/navigation/routes'
import { PLACEHOLDER } from '@/shell/SectionItem'
import type { SearchHost } from '../floating/types'

interface TitledLink {
  /** A path in the app. */
  slug: string
  title: string
}

export type SearchModalEntry =
  | { type: 'channel'; value: readonly Channel[] | typeof PLACEHOLDER }
  | { type: 'topic'; value: readonly TitledLink[] }
  /** The trending stories of the channel with the slug `value`, or without a `value` those of all channels. */
  | { type: 'trending'; value?: string }
  | { type: 'latest' }

export interface SearchModalSources {
  /** All channels. Undefined until they have loaded. `orderedChannels` has them in the reader's own order. */
  channels?: readonly Channel[] | null
  orderedChannels?: readonly Channel[] | null
  runningNews?: { slug: string; title: string | null } | null
  promotedTopics?: readonly { slug: string | null; name: string | null }[] | null
}

/** The links in the search sheet that suit the screen below it. */
export function composeSearchModalData(
  host: SearchHost,
  { channels, orderedChannels, runningNews, promotedTopics }: SearchModalSources,
): SearchModalEntry[] {
  const breakingNews = runningNews && [
    { slug: `/breakingnews/${runningNews.slug}`, title: `BREAKING NEWS: ${runningNews.title}` },
  ]
  const topics =
    breakingNews ??
    (promotedTopics ?? []).map(({ slug, name }) => ({ slug: `/topic/${slug}`, title: name ?? '' }))

  switch (host.name) {
    case 'ForYou':
      return [
        { type: 'channel', value: orderedChannels?.slice(0, 5) ?? PLACEHOLDER },
        ...(breakingNews ? [{ type: 'topic' as const, value: breakingNews }] : []),
        { type: 'trending', value: orderedChannels?.[0]?.slug ?? undefined },
        { type: 'latest' },
      ]
    case 'Trending':
      return [
        { type: 'channel', value: channels ?? PLACEHOLDER },
        { type: 'topic', value: topics },
        { type: 'latest' },
      ]
    case 'Latest':
      return [
        { type: 'channel', value: channels ?? PLACEHOLDER },
        { type: 'topic', value: topics },
        { type: 'trending' },
      ]
    case 'DetailChannel': {
      const { slug: current } = paramsOf(host)
      const others = channels?.filter(({ slug }) => slug !== current)
      return [
        { type: 'channel', value: others ?? PLACEHOLDER },
        { type: 'trending', value: current },
        { type: 'latest' },
      ]
    }
    default:
      return [
        { type: 'channel', value: channels ?? PLACEHOLDER },
        { type: 'trending' },
        { type: 'latest' },
      ]
  }
}
