/*
 * Works out the look of header and body cells from the theme, the sponsor's colours and the state
 * of a cell. The header depends on the sponsor alone. For a body cell, `cellColors` lets one state
 * decide both colours, while the font weight is set apart from that.
 */
import type { FontWeight, TextSize } from '../../core/primitives/textStyleMaps'
import { colors } from '../../core/theme/colors'
import type { Theme } from '../../core/theme/createTheme'
import type { TimeSignalColorConfiguration } from './TimeSignalTypes'

export interface CellState {
  highlighted?: boolean
  isEvenRow?: boolean
  isHighlightCurrentDate?: boolean
}

/** The colours are values such as "#FFFFFF", not palette names. */
interface CellStyle {
  backgroundColor: string
  fontColor: string
  fontSize: TextSize
  fontWeight: FontWeight
}

interface TableStyle {
  header: CellStyle
  cell: CellStyle
  cellMinHeight: number
}

/**
 * The weight follows the current day even where the column's highlight decides the colours.
 */
export function getTimeSignalTableConfiguration(
  theme: Theme,
  sponsor: TimeSignalColorConfiguration,
  state: CellState,
): TableStyle {
  return {
    header: {
      backgroundColor: sponsor.primaryBackground || colors.black,
      fontColor: sponsor.primaryTextColor || colors.white,
      fontSize: 'regular',
      fontWeight: 'bold',
    },
    cell: {
      ...cellColors(theme, sponsor, state),
      fontSize: 'regular',
      fontWeight: state.isHighlightCurrentDate ? 'bold' : 'regular',
    },
    cellMinHeight: 40,
  }
}

function cellColors(theme: Theme, sponsor: TimeSignalColorConfiguration, state: CellState) {
  const { scheme, common, table } = theme
  const text = colors[common.component.text]
  // A highlighted column beats the current day only if the sponsor has a background for it. With
  // both flags and no such colour, the cell falls through to the day's colours.
  if (state.highlighted && (sponsor.secondaryBackground || !state.isHighlightCurrentDate)) {
    // Without a sponsor's background the cell is dark in every theme, and needs a light text.
    const defaultText = sponsor.secondaryBackground ? text : colors.white
    return {
      backgroundColor: sponsor.secondaryBackground || colors.gray80,
      fontColor: sponsor.primaryTextColor || defaultText,
    }
  }
  if (state.isHighlightCurrentDate) {
    return { backgroundColor: colors[scheme.backgroundHighlighted], fontColor: text }
  }
  // The parity of the row matters only if neither highlight applied.
  const background = state.isEvenRow ? table.background.zebra : common.component.background
  return { backgroundColor: colors[background], fontColor: text }
}
