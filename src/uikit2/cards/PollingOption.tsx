import { BaseButton } from '../controls/BaseButton'
import { Icon } from '../primitives/Icon'
import { Text } from '../primitives/Text'
import { useTheme } from '../primitives/ThemeProvider'
import { View } from '../primitives/View'
import { stopEvent } from '../utils/stopEvent'
import { PollingOptionBar } from './PollingOptionBar'

export interface PollOption {
  title: string
  value: string
  vote: { voterCount: number; isVoted?: boolean }
}

export type PollPhase = 'announced' | 'open' | 'results'

interface PollingOptionProps {
  option: PollOption
  phase: PollPhase
  isSelected: boolean
  totalVoterCount: number
  disabled: boolean
  onSelect: () => void
}

export function PollingOption({ disabled, onSelect, ...row }: PollingOptionProps) {
  if (row.phase !== 'open') return <OptionRow {...row} />
  return (
    <BaseButton
      disabled={disabled}
      style={fullWidth}
      onClick={event => {
        stopEvent(event)
        onSelect()
      }}
    >
      <OptionRow {...row} />
    </BaseButton>
  )
}

function OptionRow({
  option,
  phase,
  isSelected,
  totalVoterCount,
}: Omit<PollingOptionProps, 'disabled' | 'onSelect'>) {
  const { scheme } = useTheme()
  const hasResults = phase === 'results'
  const share = getVotePercentage(option.vote.voterCount, totalVoterCount)
  return (
    <View
      width="100%"
      position="relative"
      borderWidth={1}
      borderColor={scheme.separator}
      backgroundColor={hasResults ? scheme.backgroundPrimary : undefined}
    >
      {(isSelected || hasResults) && (
        <View position="absolute" top={0} left={0} bottom={0} width={hasResults ? share : '100%'}>
          <PollingOptionBar />
        </View>
      )}
      <View flexDirection="row" flexAlignItems="center" flexGap={12} paddingX={16} paddingY={12}>
        {!hasResults && <Marker isSelected={isSelected} />}
        <View flex={1}>
          <Text>{option.title}</Text>
        </View>
        {hasResults && (
          <View flexDirection="row" flexAlignItems="center" flexGap={12}>
            {isSelected && <Icon name="check-fill" size="small" />}
            <Text size="large" fontWeight="bold">
              {share}
            </Text>
          </View>
        )}
      </View>
    </View>
  )
}

function Marker({ isSelected }: { isSelected: boolean }) {
  if (isSelected) return <Icon name="check-fill" size="small" />
  return <View width={20} height={20} borderRadius={10} borderWidth={1} borderColor="gray20" />
}

function getVotePercentage(voterCount: number, totalVoterCount: number): `${number}%` {
  if (totalVoterCount <= 0) return '0%'
  return `${((voterCount / totalVoterCount) * 100).toFixed(1) as `${number}`}%`
}

const fullWidth = { width: '100%' } as const
