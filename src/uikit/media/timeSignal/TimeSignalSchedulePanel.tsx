/*
 * Shows the two dates of a day beside a region field, a grid of prayer times, and a button that
 * leads to more. The chosen region is the only state. Choosing another one updates the field and
 * tells the parent, but doesn't change the times: new ones have to arrive through `schedule`.
 */
import { useState } from 'react'
import { useWindowSize } from '@/platform/window'
import { Button } from '../../controls/buttons/Button'
import { FormInputSelect } from '../../controls/forms/FormInputSelect'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { useTheme } from '../../core/theme/ThemeProvider'
import { defaultTimeSignalRegions } from './defaultTimeSignalRegions'
import { prayerColumnConfiguration } from './prayerColumnConfiguration'
import type { TimeSignalRegion, TimeSignalSchedule } from './TimeSignalTypes'

export interface TimeSignalSchedulePanelProps {
  schedule: TimeSignalSchedule
  /** By default `defaultTimeSignalRegions`. */
  regions?: TimeSignalRegion[]
  /** Only the value of the first render is used. */
  defaultRegion?: TimeSignalRegion
  /**
   * Gets null if the chosen position has no entry in `regions`.
   */
  onSelectRegion?: (region: TimeSignalRegion | null) => void
  /**
   * The button is shown unless this is set, even without `onClickLoadMore`.
   */
  hideLoadMoreButton?: boolean
  onClickLoadMore?: () => void
  /** A colour such as "#FFFFFF". */
  fontColor: string
}

/** The prayer times of one day, with a field in which the reader chooses the region. */
export function TimeSignalSchedulePanel(props: TimeSignalSchedulePanelProps) {
  const { schedule, regions = defaultTimeSignalRegions, fontColor } = props
  const { scheme } = useTheme()
  const { width } = useWindowSize()
  // Holds just the region's value, with an empty text for no choice.
  const [region, setRegion] = useState(props.defaultRegion?.value ?? '')
  // The position must refer to the same list that the field gets as its options, because the whole
  // region is looked up by it. With the default list, position 12 reports Bandung.
  const select = (value: string, position: number) => {
    setRegion(value)
    props.onSelectRegion?.(regions[position] ?? null)
  }
  // The grid's width assumes a parent with a padding of 20 on each side, as in the banner. Cells
  // at least a quarter wide put at most four times in a row, and the rest wrap. The times have
  // fixed colours on white, so `fontColor` affects only the dates and the button's text.
  return (
    <View>
      <View flexDirection="row" flexAlignItems="center">
        <View flex={1} paddingRight={8}>
          <Text size="small" fontWeight="bold" style={{ color: fontColor }}>
            {schedule.hijriahDate}
          </Text>
          <Text size="micro" style={{ color: fontColor }}>
            {schedule.calendarDate}
          </Text>
        </View>
        <View flex={1}>
          <FormInputSelect options={regions} value={region} onChange={select} />
        </View>
      </View>

      <View
        marginTop={16}
        width={width - 40}
        flexDirection="row"
        flexWrap="wrap"
        backgroundColor="white"
        borderRadius={6}
      >
        {prayerColumnConfiguration.map(({ label, field }) => (
          <View key={field} minWidth="25%" paddingY={8} paddingX={2} flexAlignItems="center">
            <Text size="small" color="black">
              {label}
            </Text>
            <Text size="micro" color={scheme.secondary}>
              {schedule[field]}
            </Text>
          </View>
        ))}
      </View>

      {!props.hideLoadMoreButton && (
        <View marginTop={16}>
          <Button
            variant="text"
            size="small"
            block
            noPadding
            icon="arrow-right"
            iconPosition="right"
            iconColor="white"
            onClick={() => props.onClickLoadMore?.()}
          >
            <Text size="small" fontWeight="medium" style={{ color: fontColor }}>
              Lihat Jadwal Selengkapnya
            </Text>
          </Button>
        </View>
      )}
    </View>
  )
}
