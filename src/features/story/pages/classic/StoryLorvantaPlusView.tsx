import { useRef, useState } from 'react'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import type { LoadedStory } from '@/core/records/useStoryHandler'
import type { EmbeddedStoryRef } from '@/features/story/render/uikit/AutoEmbedView'
import { Track } from '@/tracking/layer'
import { getStoryReach } from '@/tracking/storyType'
import { View } from '@/uikit'
import { getContributors } from '../getContributors'
import { getWithheldRow } from '../getWithheldRow'
import { StoryContributors } from '../StoryContributors'
import { PublisherLink } from '../StoryOrganisationInfoFooter'
import type { StoryRow } from '../StoryRow'
import { useStoryViewContext } from '../StoryViewContext'
import { getAddOnRows } from './getAddOnRows'
import { StoryBodyList, type StoryListHandle } from './StoryBodyList'
import { LinkText } from './StoryFooterInfoView'
import { StoryLorvantaPlusTitleView } from './StoryLorvantaPlusTitleView'
import { StoryTopics } from './StoryTopics'
import { useTextRows } from './useTextRows'

interface Props {
  story: LoadedStory
  /** The sections below the story. */
  sections: StoryRow[]
}

/** A premium story: no cards or banners between its paragraphs. */
export function StoryLorvantaPlusView({ story, sections }: Props) {
  const view = useStoryViewContext()
  const list = useRef<StoryListHandle>(null)
  const [embeddedStory] = useState<EmbeddedStoryRef>(() => new Map())
  const text = useTextRows({ story, list, hasLeadPicture: true, isPremium: true })
  const withheld = getWithheldRow(story, view)
  const rows = withheld ? [withheld] : [...text, ...getAddOnRows(story), ...getRowsBelow(story)]
  return (
    <StoryBodyList
      ref={list}
      story={story}
      embeddedStory={embeddedStory}
      reportedTypes={reportedTypes}
      header={view.isDeletedStory ? null : <StoryLorvantaPlusTitleView story={story} />}
      rows={[...rows, ...sections]}
    />
  )
}

const reportedTypes = new Set([
  'paragraph',
  'gallery',
  'bacajuga',
  'twitter',
  'lorvanta_post',
  'external_url',
  'video_story',
])

function getRowsBelow(story: LoadedStory): StoryRow[] {
  const { topics, publisher } = story
  const rows: StoryRow[] = []
  if (topics?.length) rows.push({ type: 'topics', node: <StoryTopics topics={topics} /> })
  if (publisher) rows.push({ type: 'organisation-info', node: <Publisher story={story} /> })
  return rows
}

function Publisher({ story }: { story: LoadedStory }) {
  const reader = useFindCurrentUserQuery({ notifyOnNetworkStatusChange: true }).data
  const { id, publisher } = story
  const context = { story_type: getStoryReach(story), story_id: id, source: id }
  return (
    <View marginBottom={20} style={{ gap: 20 }}>
      {publisher && (
        <Track part={{ context }}>
          <PublisherLink publisher={publisher} Text={LinkText} />
        </Track>
      )}
      <StoryContributors contributors={getContributors(story, reader?.FindCurrentUser?.id)} />
    </View>
  )
}
