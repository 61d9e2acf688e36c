/*
 * Draws one header or body cell of the schedule table. The flags of the row and column go to
 * `getTimeSignalTableConfiguration`, whose colours and font are applied here to the box and, for a
 * plain text, to the text.
 */
import type { ReactNode } from 'react'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { useTheme } from '../../core/theme/ThemeProvider'
import { type CellState, getTimeSignalTableConfiguration } from './getTimeSignalTableConfiguration'
import type { TimeSignalColorConfiguration } from './TimeSignalTypes'

interface Props extends CellState {
  colorConfiguration: TimeSignalColorConfiguration
  isHeader?: boolean
  /** Shows an empty cell without a highlight. */
  loading?: boolean
  isAlignLeft?: boolean
  children?: ReactNode
}

/** A cell of the schedule. A text gets the cell's style, any other content is rendered as it is. */
export function CellContainer(props: Props) {
  const { colorConfiguration, isHeader, loading, isAlignLeft, children } = props
  const { highlighted, isEvenRow, isHighlightCurrentDate } = props
  // While loading, only the row's parity counts, so neither the current day nor a highlighted
  // column stands out.
  const state = loading ? { isEvenRow } : { highlighted, isEvenRow, isHighlightCurrentDate }
  const tableStyle = getTimeSignalTableConfiguration(useTheme(), colorConfiguration, state)
  const { backgroundColor, fontColor, fontSize, fontWeight } = isHeader
    ? tableStyle.header
    : tableStyle.cell
  // A loading cell keeps its box and minimum height, so the row doesn't collapse. Only a string is
  // wrapped in a styled text; the two lines of a date bring their own text elements and styles.
  return (
    <View width="100%" flexGrow={1} padding={2}>
      <View
        flexGrow={1}
        minHeight={isHeader ? undefined : tableStyle.cellMinHeight}
        borderRadius={4}
        padding={[2, 8]}
        flexJustifyContent="center"
        flexAlignItems={isAlignLeft ? 'flex-start' : 'center'}
        style={{ backgroundColor }}
      >
        {!loading && typeof children === 'string' ? (
          <Text size={fontSize} fontWeight={fontWeight} style={{ color: fontColor }}>
            {children}
          </Text>
        ) : (
          !loading && children
        )}
      </View>
    </View>
  )
}
