import { useRef, useState } from 'react'
import type { LoadedStory } from '@/core/records/useStoryHandler'
import { PinnedPremiumTopicCompartment } from '@/features/premium/classic/PinnedPremiumTopicCompartment'
import type { EmbeddedStoryRef } from '@/features/story/render/uikit/AutoEmbedView'
import type { PageBlocks } from '@/features/story/render/uikit/injectPageBlocks'
import { Separator, View } from '@/uikit'
import { getSponsorTrackingContext } from '../getSponsorTrackingContext'
import { getWithheldRow } from '../getWithheldRow'
import type { StoryRow } from '../StoryRow'
import { StorySponsorSection } from '../StorySponsorSection'
import { useStoryViewContext } from '../StoryViewContext'
import { getAddOnRows } from './getAddOnRows'
import { RunningNewsBreadcrumb } from './RunningNewsBreadcrumb'
import { StoryBodyList, type StoryListHandle } from './StoryBodyList'
import { StoryFooterInfoView } from './StoryFooterInfoView'
import { StoryTitleView } from './StoryTitleView'
import { StoryTopics } from './StoryTopics'
import { useTextRows } from './useTextRows'

interface Props {
  story: LoadedStory
  /** The cards and banners between the paragraphs. */
  blocks: PageBlocks
  /** The sections below the story. */
  sections: StoryRow[]
}

/** An ordinary story. */
export function StoryView({ story, blocks, sections }: Props) {
  const view = useStoryViewContext()
  const list = useRef<StoryListHandle>(null)
  const [embeddedStory] = useState<EmbeddedStoryRef>(() => new Map())
  const text = useTextRows({ story, list, blocks, embededStoryRef: embeddedStory })
  const withheld = getWithheldRow(story, view)
  return (
    <StoryBodyList
      ref={list}
      story={story}
      embeddedStory={embeddedStory}
      header={
        <>
          <RunningNewsBreadcrumb story={story} placement="STORY" />
          <PinnedPremiumTopicCompartment story={story} placement="DETAIL_STORY" />
          <View paddingX={20} paddingTop={32} marginBottom={8}>
            <StoryTitleView story={story} />
          </View>
        </>
      }
      rows={[
        ...(withheld ? [withheld] : [...text, ...getRowsBelow(story)]),
        { type: 'story-footer-view', node: <StoryFooter story={story} /> },
        ...sections,
      ]}
    />
  )
}

function getRowsBelow(story: LoadedStory): StoryRow[] {
  const { sponsor, topics } = story
  const rows = getAddOnRows(story)
  if (sponsor) {
    const context = getSponsorTrackingContext(story)
    const node = <StorySponsorSection sponsor={sponsor} trackingContext={context} />
    rows.push({ type: 'sponsor', node })
  }
  if (topics?.length) rows.push({ type: 'topics', node: <StoryTopics topics={topics} /> })
  return rows
}

const StoryFooter = ({ story }: { story: LoadedStory }) => (
  <View marginBottom={8} style={{ gap: 20 }}>
    <StoryFooterInfoView story={story} />
    <Separator />
  </View>
)
