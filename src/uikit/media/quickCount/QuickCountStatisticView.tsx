/*
 * Shows one result out of a list: its source as the title between two page buttons, a column for
 * each candidate, and how much of the data has arrived. The selected position is kept in state and
 * limited to the list at each render, because the list may become shorter in between. A page
 * button passes its target to `showResult`, which stores it and reports the same position to
 * `handler`.
 */
import { useState } from 'react'
import { Button } from '../../controls/buttons/Button'
import { Text } from '../../core/primitives/Text'
import { View, type ViewProps } from '../../core/primitives/View'
import { getPercentageText } from './getPercentageText'
import { QuickCountCandidateView } from './QuickCountCandidateView'
import {
  type QuickCountActionEvent,
  type QuickCountResult,
  WidgetQuickCountAction,
} from './quickCountTypes'

interface Props {
  titlePrefix: string
  /** Must not be empty. */
  dataStatistic: QuickCountResult[]
  /**
   * Called when a page button is pressed, with the result that is moved to. The first result isn't
   * reported, nor is a move caused by a shorter list.
   */
  handler?: (event: QuickCountActionEvent) => void
  /**
   * Its props win over the defaults of the outer `View`, such as the white background.
   */
  containerStyle?: ViewProps
}

/** Shows one result, with buttons for the previous and the next one. */
export function QuickCountStatisticView(props: Props) {
  const { titlePrefix, dataStatistic, handler, containerStyle } = props
  // Lasts as long as the component is mounted. A parent that removes the view and shows it again
  // gets the first result.
  const [page, setPage] = useState(0)
  // An update may have removed the selected result.
  const index = Math.min(page, dataStatistic.length - 1)
  // For an empty list `index` would be -1 and this line would throw, hence the rule for
  // `dataStatistic`.
  const { source, info, statistics } = dataStatistic[index]

  // The buttons count from `index`, not from `page`. If `page` is 2 and two results are left,
  // `index` is 1, and the previous button leads to 0.
  const showResult = (action: WidgetQuickCountAction, to: number) => {
    setPage(to)
    handler?.({ action, data: dataStatistic[to], index: to })
  }
  return (
    <View backgroundColor="white" width="100%" borderRadius={4} padding={8} {...containerStyle}>
      <View flexDirection="row" flexAlignItems="center" minHeight={48} marginBottom={8}>
        <PageButton
          icon="chevron-back"
          qaTag="prev-quick-count"
          isHidden={index === 0}
          onClick={() => showResult(WidgetQuickCountAction.PREV, index - 1)}
        />
        <View flex={1} paddingX={16}>
          <Text size="micro" fontWeight="bold" color="black" textAlign="center">
            {titlePrefix + source}
          </Text>
        </View>
        <PageButton
          icon="chevron-next"
          qaTag="next-quick-count"
          isHidden={index === dataStatistic.length - 1}
          onClick={() => showResult(WidgetQuickCountAction.NEXT, index + 1)}
        />
      </View>

      <View flexDirection="row" minHeight={188} width="100%">
        {statistics.map((candidate, position) => (
          <View
            key={candidate.name || position}
            flex={1}
            paddingRight={position < statistics.length - 1 ? 8 : 0}
          >
            <QuickCountCandidateView candidate={candidate} />
          </View>
        ))}
      </View>

      <View paddingTop={8} style={{ borderTopWidth: 1, borderTopColor: '#EEE' }}>
        <Text size="xmicro" color="black" textAlign="center">
          {'Data masuk '}
          <Text size="xmicro" color="black" fontWeight="bold">
            {getPercentageText(info.completedPercentage)}
          </Text>
          {' per '}
          <Text size="xmicro" color="black" fontWeight="bold">
            {info.updatedAt}
          </Text>
        </Text>
      </View>
    </View>
  )
}

interface PageButtonProps {
  icon: string
  qaTag: string
  isHidden: boolean
  onClick: () => void
}

/** Invisible instead of removed if there is no further result, so that the title doesn't move. */
function PageButton({ isHidden, ...button }: PageButtonProps) {
  // Also disabled, because a button with an opacity of 0 would still react to presses.
  return (
    <Button
      {...button}
      variant="primary"
      size="small"
      noPadding
      disabled={isHidden}
      style={{ backgroundColor: 'black', opacity: isHidden ? 0 : 1 }}
    />
  )
}
