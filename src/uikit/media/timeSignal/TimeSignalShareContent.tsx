/*
 * Lays out a day's prayer times for a picture: the place in a rounded label, the date in both
 * calendars, and a grid of names with their times. Colours come from the sponsor where given and
 * otherwise from the theme or the palette. Each text switches off font scaling, so that the layout
 * doesn't depend on the device's settings.
 */
import { Icon } from '../../core/primitives/Icon'
import { Space } from '../../core/primitives/Space'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { colors } from '../../core/theme/colors'
import { useTheme } from '../../core/theme/ThemeProvider'
import { formatDate } from '../../core/utils/formatDate'
import { prayerColumnConfiguration } from './prayerColumnConfiguration'
import type { TimeSignalColorConfiguration, TimeSignalSchedule } from './TimeSignalTypes'
import { RAMADHAN_DAY_DATE_FORMAT } from './timeSignalConstants'

export interface TimeSignalShareContentProps {
  currentPrayerSchedule: TimeSignalSchedule
  colorConfiguration: TimeSignalColorConfiguration
  /** The name of the place. */
  region?: string
}

/** The picture has a fixed size, whatever font size the reader has chosen. */
const fixedFontSize = { allowFontScaling: false }

/**
 * The place and the names of the times share the sponsor's primary colours. A highlighted time
 * puts the primary text colour on the secondary background; the other times stay black on white,
 * whatever the sponsor's colours are.
 */
export function TimeSignalShareContent(props: TimeSignalShareContentProps) {
  const { currentPrayerSchedule: day, colorConfiguration: sponsor, region } = props
  const { component } = useTheme().common
  // `rawDate` takes precedence over the ready-made `calendarDate`, which is shown only if
  // formatting gives an empty result, as for an invalid date.
  const date = formatDate(day.rawDate, RAMADHAN_DAY_DATE_FORMAT, { withoutDistance: true })
  // The theme holds the name of a palette colour, which `colors` turns into a value. The sponsor's
  // colour is a value already. An empty one falls back too.
  const placeColor = sponsor.primaryTextColor || colors[component.subText]
  const dateColor = { color: sponsor.secondaryTextColor || colors.black }
  // The rows arise from wrapping alone. Three cells take 3 × 122 + 2 × 16 = 398, so a narrower
  // parent would put fewer in a row, and the margins chosen by position would no longer fit.
  return (
    <Space direction="vertical" size={24} flexAlignItems="center">
      <Space
        direction="horizontal"
        size={8}
        flexAlignItems="center"
        borderRadius={60}
        padding={[8, 24]}
        style={{ backgroundColor: sponsor.primaryBackground || colors[component.background] }}
      >
        <Icon name="pin-map" hexTintColor={placeColor} />
        <Text {...fixedFontSize} size="large" fontWeight="medium" style={{ color: placeColor }}>
          {region || 'Location Name'}
        </Text>
      </Space>
      <View flexAlignItems="center">
        <Text {...fixedFontSize} size="extra-large" fontWeight="bold" style={dateColor}>
          {date || day.calendarDate}
        </Text>
        <Text {...fixedFontSize} size="large" style={dateColor}>{`(${day.hijriahDate})`}</Text>
      </View>
      <View flexDirection="row" flexWrap="wrap" flexJustifyContent="center">
        {prayerColumnConfiguration.map(({ label, field, highlighted }, position) => (
          <View
            key={field}
            width={122}
            marginBottom={16}
            // Each row has three prayer times. The seventh one is alone in the last row, and centred by equal margins.
            marginRight={position % 3 === 2 ? 0 : 16}
            marginLeft={position === 6 ? 16 : 0}
          >
            <View marginBottom={6}>
              <Tag
                text={label}
                qaTag="pray-time-name"
                isBold
                color={sponsor.primaryTextColor || colors.white}
                backgroundColor={sponsor.primaryBackground || colors.black}
              />
            </View>
            <Tag
              text={day[field]}
              qaTag="pray-time-value"
              color={highlighted ? sponsor.primaryTextColor || colors.white : colors.black}
              backgroundColor={
                highlighted ? sponsor.secondaryBackground || colors.gray80 : colors.white
              }
            />
          </View>
        ))}
      </View>
    </Space>
  )
}

/**
 * Both colours go straight into a style, so they must be values, not names from the theme.
 */
interface TagProps {
  text: string
  qaTag: string
  isBold?: boolean
  color: string
  backgroundColor: string
}

/**
 * Names and times use the same fixed height, which is possible because their text doesn't grow
 * with the font setting.
 */
function Tag({ text, qaTag, isBold, color, backgroundColor }: TagProps) {
  return (
    <View
      height={36}
      borderRadius={8}
      flexAlignItems="center"
      flexJustifyContent="center"
      qaTag={qaTag}
      style={{ backgroundColor }}
    >
      <Text
        {...fixedFontSize}
        size="large"
        fontWeight={isBold ? 'bold' : 'medium'}
        style={{ color }}
      >
        {text}
      </Text>
    </View>
  )
}
