/*
 * Draws a small info icon which, on a tap, first tells the caller and then presents `Explainer` in
 * the sheet of the surrounding `BottomSheetProvider`.
 */
import { TouchMargin } from '@/uikit/core/primitives/TouchMargin'
import { BaseButton } from '../controls/BaseButton'
import { useBottomSheetContext } from '../controls/BottomSheetProvider'
import { Icon } from '../primitives/Icon'
import { useTheme } from '../primitives/ThemeProvider'
import { stopEvent } from '../utils/stopEvent'
import { useSheetBottomSpace } from '../utils/useSheetBottomSpace'
import { AiUsageExplainer } from './AiUsageExplainer'
import { summaryConfig } from './summaryConfig'

interface SummaryInfoButtonProps {
  variant: keyof typeof summaryConfig
  onClick?: () => void
}

/** Opens a bottom sheet that explains how summaries are made. */
export function SummaryInfoButton({ variant, onClick }: SummaryInfoButtonProps) {
  const { scheme } = useTheme()
  const { bottomSheetRef } = useBottomSheetContext()
  return (
    <BaseButton
      qaTag="summary-info"
      onClick={event => {
        // The button can lie inside another pressable, as it does in `TopicCard`, so the tap goes
        // to `stopEvent` before anything else.
        stopEvent(event)
        onClick?.()
        // If the ref is empty, no sheet opens, though `onClick` has already run.
        bottomSheetRef?.current?.present({ Component: Explainer, options: { mode: 'dynamic' } })
      }}
    >
      <Icon
        name="info"
        size={summaryConfig[variant].infoIconSize}
        tintColor={scheme.textPlaceholder}
      />
      <TouchMargin x={18} y={18} />
    </BaseButton>
  )
}

/**
 * Passed to the sheet as a component, not an element, so `useSheetBottomSpace` runs when the sheet
 * renders it.
 */
function Explainer() {
  return <AiUsageExplainer showTitle bottomSafeSpaceArea={useSheetBottomSpace()} />
}
