import { useFindStorySimpleBySlugQuery } from '@/core/records/FindStoryBySlugQuery'
import { resolveAddress } from '@/core/resolveAddress'
import { CardNames, CardTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { EmbeddedStoryCard } from './EmbeddedStoryCard'

/** A link to a story on the platform's site, rendered as a card of that story. */
export function LorvantaView({ url = '' }: { url?: string }) {
  const slug = getStorySlug(url)
  const { data, loading } = useFindStorySimpleBySlugQuery({ variables: { slug }, skip: !slug })
  const { Track } = useTracking({ card: CardTypes.BODY_CONTENT, context: { url_link: url } })
  const story = data?.FindStoryBySlug
  if (!story && !loading) return null
  return (
    <Track>
      <EmbeddedStoryCard story={story ?? undefined} cardName={CardNames.EMBED_STORY} />
    </Track>
  )
}

/** The second segment of a path on the platform's site. Empty for the URL of another site. */
export function getStorySlug(url: string) {
  const { path = '' } = resolveAddress(url)
  const [, , slug = ''] = path.split('?')[0].split('/')
  return slug
}
