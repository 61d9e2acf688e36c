import type { Polling } from '@/core/data/types'
import { Text, useTheme, View } from '@/uikit'
import { CHOICE_HEIGHT, PollingScrollWrapper } from './PollingScrollWrapper'
import { countVoters, getPercentage } from './pollingFacts'
import { useSelectedVotesHandler } from './voteHandlers'

interface Props {
  polling: Polling
  enableScrolling?: boolean
  loading?: boolean
}

/** The results of a poll: a bar for each choice. The reader's own choice is highlighted. */
export function PollingResultView({ polling, enableScrolling, loading }: Props) {
  const votes = useSelectedVotesHandler(polling.id)
  const total = countVoters(polling)
  return (
    <PollingScrollWrapper shouldScroll={enableScrolling}>
      {polling.questions?.flatMap(question => {
        const ownVote = votes.find(({ questionID }) => questionID === question.id)
        return question.choices?.map(choice => (
          <ResultRow
            key={choice.id}
            label={choice.detail}
            percentage={getPercentage(choice.stats ?? 0, total)}
            isOwn={choice.id === ownVote?.choiceID}
            loading={loading}
          />
        ))
      })}
    </PollingScrollWrapper>
  )
}

interface RowProps {
  label: string | null
  percentage: number
  isOwn: boolean
  loading?: boolean
}

function ResultRow({ label, percentage, isOwn, loading }: RowProps) {
  const { bar } = useTheme().story.polling
  return (
    <View
      testID={isOwn ? 'polling-own-result' : 'polling-result'}
      minHeight={CHOICE_HEIGHT}
      flexJustifyContent="center"
    >
      <View
        backgroundColor={isOwn && !loading ? bar.activeBackground : bar.inactiveBackground}
        borderRadius={3}
        style={{ position: 'absolute', top: 0, bottom: 0, width: `${Math.min(percentage, 100)}%` }}
      />
      <View flexDirection="row" flexAlignItems="center" paddingX={12} style={{ gap: 8 }}>
        <View flex={1}>
          <Text size="small" numberOfLines={1} fontWeight={isOwn ? 'medium' : undefined}>
            {label}
          </Text>
        </View>
        <Text size="small" fontWeight={isOwn ? 'bold' : undefined} placeholder={loading}>
          {`${percentage}%`}
        </Text>
      </View>
    </View>
  )
}
