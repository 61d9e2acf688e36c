import type {
  CollectionSimple,
  Content,
  Publisher,
  StoryMini,
  Topic,
  User,
  VideoStory,
} from '@/core/data/types'
import { SectionList } from '@/features/home/reimagined/composers/SectionList'
import { PLACEHOLDER, type SectionItem } from '@/shell/SectionItem'

/** The results of one query so far. */
export interface SearchResults<Edge> {
  /** Undefined until the first page has loaded. */
  edges?: readonly Edge[]
  more: 'loading' | 'more' | 'finished'
  showMore: () => void
}

export interface SearchSources {
  stories: SearchResults<Content> & { hasFailed: boolean }
  topics: readonly Topic[]
  videos: SearchResults<Content>
  collections: SearchResults<CollectionSimple>
  publishers: SearchResults<Publisher>
  users: SearchResults<User>
}

interface LoadMore {
  type: SearchResults<unknown>['more']
  title: string
  onClick: () => void
}

export type SearchResultItem =
  | SectionItem<'heading', string>
  | SectionItem<'story', StoryMini>
  | SectionItem<'story', typeof PLACEHOLDER>
  | SectionItem<'topics-compartment', readonly Topic[]>
  | SectionItem<'videos-compartment', readonly VideoStory[]>
  | SectionItem<'collections-comparment', readonly CollectionSimple[]>
  | SectionItem<'publisher', Publisher>
  | SectionItem<'user', User>
  | SectionItem<'loadmore', LoadMore>

/** The rows of all results, by type. A type without results has no rows. */
export function composeSearchResultData({
  stories,
  topics,
  videos,
  collections,
  publishers,
  users,
}: SearchSources): SearchResultItem[] {
  const list = new SectionList<SearchResultItem>()

  if (stories.edges?.length) {
    list.add(
      { type: 'heading', value: 'Baca artikel yang ditemukan' },
      ...stories.edges.flatMap(({ object }, index) =>
        object?.__typename === 'Story'
          ? [{ type: 'story' as const, value: object, objectPosition: index + 1 }]
          : [],
      ),
      createLoadMoreRow(stories, 'Tampilkan lebih banyak artikel'),
    )
  } else if (stories.edges) {
    list.add()
  } else if (!stories.hasFailed) {
    // The skeletons have `cardPosition` 1, and so has the next section, because only `list.add` increases the number.
    for (let objectPosition = 1; objectPosition <= 3; objectPosition++) {
      const position = { cardPosition: 1, objectPosition }
      list.items.push({ type: 'story', value: PLACEHOLDER, position })
    }
  }

  if (topics.length) list.add({ type: 'topics-compartment', value: topics })

  const foundVideos = (videos.edges ?? []).flatMap(({ object }) =>
    object?.__typename === 'VideoStory' ? [object] : [],
  )
  if (foundVideos.length) {
    list.add(
      { type: 'videos-compartment', value: foundVideos },
      createLoadMoreRow(videos, 'Tampilkan lebih banyak video'),
    )
  }
  if (collections.edges?.length) {
    list.add(
      { type: 'collections-comparment', value: collections.edges },
      createLoadMoreRow(collections, 'Tampilkan lebih banyak lorvantaPLUS'),
    )
  }

  if (publishers.edges?.length) {
    list.add(
      { type: 'heading', value: 'Lihat publisher yang ditemukan' },
      ...publishers.edges.map((value, objectPosition) => ({
        type: 'publisher' as const,
        value,
        objectPosition,
      })),
      createLoadMoreRow(publishers, 'Tampilkan lebih banyak publisher'),
    )
  } else if (publishers.edges) {
    list.add()
  }
  if (users.edges?.length) {
    list.add(
      { type: 'heading', value: 'Lihat pengguna yang ditemukan' },
      ...users.edges.map((value, objectPosition) => ({
        type: 'user' as const,
        value,
        objectPosition,
      })),
      createLoadMoreRow(users, 'Tampilkan lebih banyak pengguna'),
    )
  }
  return list.items
}

const createLoadMoreRow = ({ more, showMore }: SearchResults<unknown>, title: string) => ({
  type: 'loadmore' as const,
  value: { type: more, title, onClick: showMore },
})
