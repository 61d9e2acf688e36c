import { useApolloClient } from '@apollo/client/react'
import { useState } from 'react'
import type {
  SimpleDraft,
  SimpleScheduledDraft,
  StoryMini,
  StoryPublicationSubmission,
} from '@/core/data/types'
import { NewsCardView } from '@/features/feed/NewsCardView'
import { useOnPageReturn } from '@/navigation/useOnPageReturn'
import { t } from '@/shell/texts'
import { CardNames, CardTypes, ContentTabs, EventTypes } from '@/tracking/constants'
import { Separator, Text, View } from '@/uikit'
import { ContentListView } from './ContentListView'
import { draftList, publishedList, scheduledList, submissionList } from './contentLists'
import { DraftCardFooterView } from './DraftCardFooterView'
import { JoinTemanLorvantaBanner } from './JoinTemanLorvantaBanner'
import { RejectedNewsCardFooterView } from './RejectedNewsCardFooterView'

interface Props {
  /** Refetches the counts that the tabs show in their titles. */
  onRefreshTab: () => void
}

const { MY_DRAFT, PENDING, REJECTED, SCHEDULED, PUBLISHED } = ContentTabs

export function DraftContentScene({ onRefreshTab }: Props) {
  // When the writer returns from another screen, the list starts at its top, where the last saved draft is.
  const [returnCount, setReturnCount] = useState(0)
  useOnPageReturn(() => setReturnCount(returnCount + 1))
  const { cache } = useApolloClient()
  const refreshCards = () => {
    // A draft may have been submitted or withdrawn on another device.
    cache.evict({ fieldName: 'FindLatestStoryPublicationSubmissionByDraftStoryID' })
    onRefreshTab()
  }
  return (
    <ContentListView<SimpleDraft>
      list={draftList}
      tab={MY_DRAFT}
      listKey={String(returnCount)}
      onRefreshTab={refreshCards}
      headerWhenComplete={<JoinTemanLorvantaBanner />}
      headerWhenEmpty={<JoinTemanLorvantaBanner tab={MY_DRAFT} />}
      renderCard={(draft, position) => (
        <NewsCardView
          {...cardProps(MY_DRAFT, position)}
          story={draft}
          ownFooter={<DraftCardFooterView key={draft.id} draft={draft} />}
        />
      )}
    />
  )
}

export function SubmissionsTab({
  status,
  onRefreshTab,
}: Props & { status: 'PENDING_REVIEW' | 'REJECTED' }) {
  const tab = status === 'REJECTED' ? REJECTED : PENDING
  const banner = tab === REJECTED ? <JoinTemanLorvantaBanner tab={REJECTED} /> : undefined
  const inReviewText = t(
    'common:in-review',
    'Kontenmu sudah masuk antrian untuk di-review oleh moderator lorvanta.',
  )
  return (
    <ContentListView<StoryPublicationSubmission>
      list={submissionList(status)}
      tab={tab}
      onRefreshTab={onRefreshTab}
      header={banner ?? <InformationBox text={inReviewText} />}
      headerWhenEmpty={banner}
      renderCard={(submission, position) =>
        submission.draft || submission.story ? (
          <SubmissionCard submission={submission} tab={tab} position={position} />
        ) : null
      }
    />
  )
}

const withoutAvatar = new Set(['HIDE AVATAR'])

export const ScheduledSubmissionTab = ({ onRefreshTab }: Props) => (
  <ContentListView<SimpleScheduledDraft>
    list={scheduledList}
    tab={SCHEDULED}
    onRefreshTab={onRefreshTab}
    header={<InformationBox text="Konten yang sudah dijadwalkan tayang oleh tim lorvanta" />}
    renderCard={(draft, position) => (
      <NewsCardView
        {...cardProps(SCHEDULED, position)}
        story={draft}
        config={withoutAvatar}
        authorLabel="UGC"
        ownFooter={<DraftCardFooterView key={draft.id} draft={draft} draftStatus="APPROVED" />}
      />
    )}
  />
)

export const PublishedTab = ({ userID, onRefreshTab }: Props & { userID: string }) => (
  <ContentListView<StoryMini>
    list={publishedList(userID)}
    tab={PUBLISHED}
    onRefreshTab={onRefreshTab}
    headerWhenComplete={<JoinTemanLorvantaBanner />}
    headerWhenEmpty={<JoinTemanLorvantaBanner tab={PUBLISHED} />}
    renderCard={(story, position) => (
      <NewsCardView
        {...cardProps(PUBLISHED, position)}
        story={story}
        ownFooter={<DraftCardFooterView key={story.id} draft={story} draftStatus="APPROVED" />}
      />
    )}
  />
)

function SubmissionCard(props: {
  submission: StoryPublicationSubmission
  tab: string
  position: number
  index?: number
}) {
  const { submission, tab, position, index } = props
  const { id, draft, story, status } = submission
  return (
    <>
      <NewsCardView
        {...cardProps(tab, position)}
        index={index}
        showSeparator={false}
        story={draft ?? story}
        ownFooter={
          draft ? <DraftCardFooterView key={id} draft={draft} draftStatus={status} /> : undefined
        }
      />
      <RejectedNewsCardFooterView key={id} submission={submission} />
      <Separator />
    </>
  )
}

const storyCardNames: Record<string, string | undefined> = {
  [SCHEDULED]: CardNames.SCHEDULED_CONTENT,
  [PUBLISHED]: CardNames.PUBLISHED_CONTENT,
}

const cardProps = (tab: string, objectIndex: number) => ({
  variant: 'REGULAR',
  showSeparator: true,
  trackingData: {
    tab,
    objectIndex,
    cardIndex: 0,
    triggerTrackKey: tab,
    cardType: CardTypes.CONTENT_CARD,
    cardName: storyCardNames[tab] ?? CardNames.DRAFT_CONTENT,
    scrollType: storyCardNames[tab] ? EventTypes.SCROLL_VIEW_STORY : EventTypes.SCROLL_VIEW_DRAFT,
  },
})

const InformationBox = ({ text }: { text: string }) => (
  <View margin={10} marginBottom={0} padding={12} borderRadius={6} backgroundColor="blue">
    <Text size="small" fontWeight="medium" color="white">
      {text}
    </Text>
  </View>
)
