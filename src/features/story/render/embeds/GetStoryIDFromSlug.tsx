import type { ApolloClient } from '@apollo/client'
import type { ReactNode } from 'react'
import type { FindStorySimpleBySlug } from '@/core/data/types'
import FindStoryBySlugQuery, {
  useFindStorySimpleBySlugQuery,
} from '@/core/records/FindStoryBySlugQuery'
import { Base62, isBase62 } from './Base62'

interface Props {
  url: string
  children: (storyID: string | null) => ReactNode
}

/** Calls `children` with the id of the story at `url`, or with null while the id is loading or if no story is found. */
export function GetStoryIDFromSlug({ url, children }: Props) {
  const id = readStoryID(url)
  const { data } = useFindStorySimpleBySlugQuery({
    variables: { slug: filterSlug(url).slug ?? '' },
    skip: id !== undefined,
  })
  return children(id === undefined ? (data?.FindStoryBySlug?.id ?? null) : id)
}

/** Resolves to the id of the story at a URL, for tracking events. */
export async function getStoryIDFromSlug(url: string | null | undefined, client?: ApolloClient) {
  const id = readStoryID(url)
  if (id !== undefined || !client) return id ?? null
  try {
    const { data } = await client.query<FindStorySimpleBySlug>({
      query: FindStoryBySlugQuery.simpleQuery,
      variables: { slug: filterSlug(url).slug },
    })
    return data?.FindStoryBySlug?.id ?? null
  } catch {
    // An event without the story's id is better than no event.
    return null
  }
}

/** The slug in a story's URL, and the part after its last dash, which is mostly the id. */
export function filterSlug(url: string | null | undefined) {
  if (!url) return { slug: undefined, lastSlugsID: undefined }
  const [path] = url.split('?')
  const slug =
    path
      .replace(/\/full$/, '')
      .split('/')
      .at(-1) ?? ''
  return { slug, lastSlugsID: slug.split('-').at(-1) ?? '' }
}

/** Longer than any id. Decoding a very long text would take too much time. */
const MAX_ID_LENGTH = 100

/** The id if the URL contains it, null without a slug, and undefined if the slug has to be looked up. */
function readStoryID(url: string | null | undefined) {
  const { lastSlugsID: text } = filterSlug(url)
  if (!text) return null
  if (text.length > MAX_ID_LENGTH) return undefined
  if (isBase62(text)) return Base62.decode(text)
  return /^\d+$/.test(text) ? text : undefined
}
