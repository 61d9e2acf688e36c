/*
 * Turns a list of daily schedules into a table with a date column and one column for each
 * configured prayer time. Each day becomes a map from field name to value, and the renderers read
 * their texts from it. `CellContainer` does the colouring, from the row's parity, the current day
 * and the column's highlight.
 */
import type { ReactNode } from 'react'
import { useWindowDimensions } from 'react-native'
import { Table } from '../../controls/table/Table'
import type { RowRecord, TableColumn } from '../../controls/table/tableConfig'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { colors } from '../../core/theme/colors'
import { useTheme } from '../../core/theme/ThemeProvider'
import { formatDate } from '../../core/utils/formatDate'
import { CellContainer } from './CellContainer'
import { dummySchedules } from './dummySchedules'
import { prayerColumnConfiguration } from './prayerColumnConfiguration'
import type { TimeSignalColorConfiguration, TimeSignalSchedule } from './TimeSignalTypes'
import { RAMADHAN_DAY_DATE_FORMAT } from './timeSignalConstants'

interface Props {
  schedules: TimeSignalSchedule[]
  loading?: boolean
  colorConfiguration?: TimeSignalColorConfiguration
  /** The day of this date is highlighted. By default that is today. */
  now?: Date
  /** Names the source of the prayer times. By default `defaultSource`. */
  footer?: ReactNode
}

/**
 * Used only if no configuration is given at all. Because it sets `secondaryBackground`,
 * highlighted columns keep their colour on the current day too; with an empty configuration object
 * the current day's background would win there.
 */
const defaultColors = {
  primaryBackground: colors.black,
  primaryTextColor: colors.white,
  secondaryBackground: colors.gray80,
}
const defaultSource = 'Menurut: Kemenag Jakarta Pusat · GMT+07.00 · Waktu mungkin berbeda'

/** The prayer times of a month, one row per day. */
export function TimeSignalTable(props: Props) {
  const { loading, colorConfiguration = defaultColors, now = new Date(), footer } = props
  // While the first times are loading, there are empty rows in their place.
  const schedules = loading && props.schedules.length === 0 ? dummySchedules : props.schedules
  const { scheme } = useTheme()
  const { fontScale } = useWindowDimensions()
  // Days are compared as formatted texts, so a schedule whose `calendarDate` has another format is
  // never highlighted. The day is the one in Jakarta: 18:00 UTC on 1 March already counts as 2
  // March.
  const today = formatDate(now, RAMADHAN_DAY_DATE_FORMAT, { withoutDistance: true })
  const isToday = (row: RowRecord) => row.get('calendarDate') === today
  const header = (label: string, isAlignLeft?: boolean) => (
    <CellContainer colorConfiguration={colorConfiguration} isHeader isAlignLeft={isAlignLeft}>
      {label}
    </CellContainer>
  )
  // Positions start at zero, so the second row is the first one with the even colour.
  const cell = (row: RowRecord, position: number) => ({
    colorConfiguration,
    loading,
    isEvenRow: position % 2 === 1,
    isHighlightCurrentDate: isToday(row),
  })

  // Widths grow with the reader's font setting, so that larger texts still have room: a scale of
  // 1.5 makes this column 315 pixels wide.
  const dateColumn: TableColumn = {
    width: `${210 * fontScale}px`,
    header: header('Tanggal', true),
    // `CellContainer` styles only plain strings, so the bold date of the current day has to be set
    // here.
    renderCell: (row, _isPlaceholder, position) => (
      <CellContainer {...cell(row, position)} isAlignLeft>
        <Text size="small" fontWeight={isToday(row) ? 'bold' : 'regular'}>
          {getFieldText(row, 'calendarDate')}
        </Text>
        <Text size="micro" color={scheme.secondary}>
          {getFieldText(row, 'hijriahDate')}
        </Text>
      </CellContainer>
    ),
  }
  const timeColumns = prayerColumnConfiguration.map(
    ({ label, field, highlighted }): TableColumn => ({
      width: `${90 * fontScale}px`,
      header: header(label),
      // The cell needs a string here to apply the highlight's text colour.
      renderCell: (row, _isPlaceholder, position) => (
        <CellContainer {...cell(row, position)} highlighted={highlighted}>
          {getFieldText(row, field)}
        </CellContainer>
      ),
    }),
  )
  // Both counts equal the number of rows handed over, placeholders included. A footer that is an
  // element is shown as it is; a string is wrapped in a text, and an empty or missing footer gives
  // way to the default source.
  return (
    <Table
      data={schedules.map(schedule => new Map(Object.entries(schedule)))}
      config={{
        column: [dateColumn, ...timeColumns],
        totalData: schedules.length,
        rowLimit: schedules.length,
        background: 'transparent',
        border: 'none',
        space: 'none',
        containerStyle: { paddingHorizontal: 20 },
      }}
      footer={
        <View padding={20} flexAlignItems="center">
          {footer && typeof footer !== 'string' ? (
            footer
          ) : (
            <Text color={scheme.secondary} textAlign="center">
              {footer || defaultSource}
            </Text>
          )}
        </View>
      }
    />
  )
}

/**
 * A missing field becomes an empty text instead of the word "undefined".
 */
const getFieldText = (row: RowRecord, field: keyof TimeSignalSchedule) =>
  String(row.get(field) ?? '')
