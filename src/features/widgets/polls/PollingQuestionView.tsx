import { useState } from 'react'
import type { VoteInput } from '@/core/data/schemaTypes'
import type { Polling } from '@/core/data/types'
import { useAlert } from '@/shell/alerts/first'
import { EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Button } from '@/uikit'
import { useVotePollingMutation } from '../operations/VotePollingMutation'
import { CHOICE_GAP, CHOICE_HEIGHT, PollingScrollWrapper } from './PollingScrollWrapper'
import { updatePollingResult } from './updatePollingResult'
import { useFailedVoteHandler } from './voteHandlers'

interface Props {
  polling: Polling
  enableScrolling?: boolean
  /** Whether the poll hasn't started yet. */
  disableVote?: boolean
  /** Whether the query for the reader's earlier vote is still loading. */
  loading?: boolean
}

/** The choices of a poll. A tap votes. A guest's vote is sent after the login. */
export function PollingQuestionView({ polling, enableScrolling, disableVote, loading }: Props) {
  const { triggerAlert } = useAlert()
  const { trackEvent } = useTracking()
  const [selectedChoice, setSelectedChoice] = useState<string | null>(null)
  const [votePolling, { loading: isSending }] = useVotePollingMutation()
  const handleFailure = useFailedVoteHandler(polling.id)

  const vote = (choice: VoteInput) => {
    if (disableVote) {
      const message = 'Kamu tidak bisa vote karena polling belum dimulai'
      return triggerAlert({ variant: 'info', position: 'sticky', message })
    }
    trackEvent({ name: EventTypes.CLICK_VOTE })
    setSelectedChoice(choice.choiceID)
    votePolling({
      variables: { vote: { pollingID: polling.id, votes: [choice] } },
      update: updatePollingResult(polling.id, [choice]),
    }).catch(error => {
      setSelectedChoice(null)
      void handleFailure(error)
    })
  }

  return (
    <PollingScrollWrapper shouldScroll={enableScrolling}>
      {polling.questions?.flatMap(question =>
        question.choices?.map(choice => (
          <Button
            key={choice.id}
            block
            size="small"
            variant={choice.id === selectedChoice ? 'primary' : 'line'}
            disabled={loading || isSending}
            // A tap between two choices counts for the nearer one.
            hitSlop={CHOICE_GAP / 2}
            style={{ minHeight: CHOICE_HEIGHT }}
            onClick={() => vote({ choiceID: choice.id, questionID: question.id })}
          >
            {choice.detail}
          </Button>
        )),
      )}
    </PollingScrollWrapper>
  )
}
