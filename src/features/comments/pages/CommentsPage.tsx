import type { ApolloCache } from '@apollo/client'
import { useApolloClient } from '@apollo/client/react'
import { type ReactNode, useMemo } from 'react'
import { isNotFound } from '@/core/data/errors'
import { gql } from '@/core/data/gql'
import { type LoadedStory, useStoryHandler } from '@/core/records/useStoryHandler'
import { NewsCardView } from '@/features/feed/NewsCardView'
import { useFindQuickStoryBySlugQuery } from '@/features/running-news/operations/FindQuickStoryBySlugQuery'
import { getWithheldRow } from '@/features/story/pages/getWithheldRow'
import { useComposeStoryViewContext } from '@/features/story/pages/useComposeStoryViewContext'
import { Base62 } from '@/features/story/render/embeds/Base62'
import { RecordFallback } from '@/navigation/RecordFallback'
import { useRouteParams } from '@/navigation/routes'
import { PageTypes, StoryTypes } from '@/tracking/constants'
import { Track } from '@/tracking/layer'
import { generateStoryTypeFromStoryFragment } from '@/tracking/storyType'
import { ArtworkStateView, Separator, Text, useTheme, View } from '@/uikit'
import { CommentItemPlaceholder } from '../item/CommentItemPlaceholder'
import { Discussion, type OpeningParams, readOpeningParams } from './Discussion'

/** The comments of a story or a quick story, with a text field. */
export default function CommentsPage() {
  const params = useRouteParams<'DetailComment'>()
  const slug = typeof params.slug === 'string' ? params.slug : ''
  const { cache } = useApolloClient()
  // Checked only once for each slug: the record can also come into the cache later, through the page's own query.
  const isQuickStory = useMemo(() => isCachedQuickStory(cache, slug), [cache, slug])
  const Comments = isQuickStory ? QuickStoryComments : CommentsBySlug
  return <Comments slug={slug} {...readOpeningParams(params)} />
}

const quickStorySlugFragment = gql`
  fragment QuickStorySlug on QuickStory { slug }
`

/**
 * Whether the slug is that of a quick story whose card or page the reader has seen. Its comments then don't have to wait
 * until the server has found no story with this slug.
 */
function isCachedQuickStory(cache: ApolloCache, slug: string) {
  const shortID = slug.split('-').at(-1) ?? ''
  if (!/^[\da-z]{1,20}$/i.test(shortID)) return false
  const id = cache.identify({ __typename: 'QuickStory', id: Base62.decode(shortID) })
  const cached = cache.readFragment<{ slug: string }>({ id, fragment: quickStorySlugFragment })
  return cached?.slug === slug
}

function CommentsBySlug({ slug, ...openingParams }: OpeningParams & { slug: string }) {
  const { story, loading, error, refetch } = useStoryHandler(slug)
  if (story) {
    return (
      <Page id={story.id} type={generateStoryTypeFromStoryFragment(story)}>
        <StoryComments story={story} {...openingParams} />
      </Page>
    )
  }
  // The URL of a quick story looks like that of a story, so a slug without a story is looked up as a quick story.
  if (error ? isNotFound(error) : !loading)
    return <QuickStoryComments slug={slug} {...openingParams} />
  return (
    <RecordFallback
      loading={loading}
      error={error}
      onRetry={refetch}
      placeholder={<CommentItemPlaceholder />}
    />
  )
}

function StoryComments({ story, ...openingParams }: OpeningParams & { story: LoadedStory }) {
  // A reader who may not see the story doesn't see its comments either.
  const withheld = getWithheldRow(story, useComposeStoryViewContext(story))
  if (withheld) return withheld.node
  if (story.isDisableComment) return <ClosedComments story={story} />
  return <Discussion story={story} header={<StoryCard story={story} />} {...openingParams} />
}

function QuickStoryComments({ slug, ...openingParams }: OpeningParams & { slug: string }) {
  const { data, loading, error, refetch } = useFindQuickStoryBySlugQuery({ variables: { slug } })
  const story = data?.FindQuickStoryBySlug
  if (!story || story.deletedAt) {
    return (
      <RecordFallback
        loading={loading}
        error={error}
        onRetry={refetch}
        placeholder={<CommentItemPlaceholder />}
      />
    )
  }
  const title = (
    <View padding={16}>
      <Text fontWeight="bold">{story.title}</Text>
    </View>
  )
  return (
    <Page id={story.id} type={StoryTypes.QUICK_POST}>
      <Discussion story={story} header={title} {...openingParams} />
    </Page>
  )
}

function Page({ id, type, children }: { id: string; type: string; children: ReactNode }) {
  const { common } = useTheme()
  const context = { story_id: id, story_type: type }
  return (
    <Track part={{ page: PageTypes.COMMENT_PAGE, context }} dispatchOnMount>
      <View flex={1} backgroundColor={common.component.background}>
        <Separator />
        {children}
      </View>
    </Track>
  )
}

const StoryCard = ({ story }: { story: LoadedStory }) => (
  <NewsCardView
    hideFooter
    variant="SMALL"
    story={story}
    config={cardConfig}
    trackingData={{ cardIndex: 0 }}
  />
)

const cardConfig = new Set(['HIDE DATE'])

const ClosedComments = ({ story }: { story: LoadedStory }) => (
  <>
    <StoryCard story={story} />
    <View marginY={20}>
      <ArtworkStateView type="no-comment" title="Komentar untuk tulisan ini ditutup" />
    </View>
  </>
)
