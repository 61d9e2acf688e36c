import { useFragment } from '@apollo/client/react'
import { useEffect, useState } from 'react'
import type { Polling } from '@/core/data/types'
import { pollingFragment } from '@/core/records/storyAddOn'
import { Text, View } from '@/uikit'
import { PollingQuestionView } from './PollingQuestionView'
import { PollingResultView } from './PollingResultView'
import { countVoters, getTimeState } from './pollingFacts'
import { usePollingUserFlagHandler } from './voteHandlers'

interface Props {
  polling: Polling
  /** Shows the first question above the choices. */
  enableTitle?: boolean
  /** Limits the height of a long list of choices, for cards. */
  enableScrolling?: boolean
}

/** A poll in the classic interface: its choices, or its results after the vote or the end of the poll. */
export function PollingView({ polling: pollingProp, enableTitle, enableScrolling }: Props) {
  const polling = useLatestCounts(pollingProp)
  const { state, text } = getTimeState(polling, useMinuteClock())
  const viewProps = { polling, enableScrolling }
  return (
    <View style={{ gap: 8 }}>
      {enableTitle && (
        <Text fontWeight="bold" qaTag="label-polling">
          {polling.questions?.[0]?.detail}
        </Text>
      )}
      {/* Without the key of `OpenPolling`, a row that is recycled for another poll would keep its buttons disabled while
          the vote in the previous poll is being sent. */}
      {state === 'ended' ? (
        <PollingResultView {...viewProps} />
      ) : (
        <OpenPolling key={polling.id} {...viewProps} disableVote={state === 'waiting'} />
      )}
      <Text size="small" colorScheme="secondary">
        {`${countVoters(polling)} Pemilih${text && ` · ${text}`}`}
      </Text>
    </View>
  )
}

function OpenPolling({ disableVote, ...viewProps }: Props & { disableVote: boolean }) {
  const { hasVoted, loading, error } = usePollingUserFlagHandler(viewProps.polling.id)
  if (error) return <Text>Error memuat data polling anda</Text>
  if (hasVoted) return <PollingResultView {...viewProps} loading={loading} />
  return <PollingQuestionView {...viewProps} disableVote={disableVote} loading={loading} />
}

/** Reads the poll from the cache, because the card isn't re-rendered when a vote changes the counts. */
function useLatestCounts(polling: Polling) {
  const cached = useFragment<Polling>({
    fragment: pollingFragment,
    fragmentName: 'Polling',
    from: `Polling:${polling.id}`,
  })
  return cached.complete ? cached.data : polling
}

function useMinuteClock() {
  const [now, setNow] = useState(Date.now)
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), 60_000)
    return () => clearInterval(timer)
  }, [])
  return now
}
