/*
 * Draws the rows of a timeline: the heading of a day, its stories as cards, its footer, and a
 * spinner. The rows hold no state. What they show follows from the `DateSection` or story they
 * get, and presses go back through callbacks, so an expanded day or further stories appear once
 * the caller passes updated data. `DashedLine` gives heading, story and footer the same
 * indentation.
 */
import type { ReactNode } from 'react'
import { ActivityIndicator, TouchableOpacity } from 'react-native'
import type { StoryMicro } from '@/core/data/types'
import { NewsCardView } from '@/features/feed/NewsCardView'
import { CardTypes } from '@/tracking/constants'
import { Button, colors, formatDate, Icon, Text, useTheme, View } from '@/uikit'
import type { DateSection } from './storiesDataReducer'
import { PAGE_SIZE } from './timelineRequests'

/** The heading of a day. A press expands or collapses it. */
export function HeaderSectionComponent({
  day,
  toggleExpand,
}: {
  day: DateSection
  /**
   * Not called while the day is loading, since the button is disabled then. A second press
   * therefore can't request the same stories again.
   */
  toggleExpand: () => void
}) {
  const { text, subText } = useTheme().common.component
  return (
    <DashedLine>
      <Icon name="circle" tintColor="cyan" style={dot} />
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={day.isExpanded}
        disabled={day.loading}
        style={dayName}
        onPress={toggleExpand}
      >
        <View flex={1} flexDirection="row" flexAlignItems="center" style={wrapping}>
          <Text qaTag="editors-pick-content-date" size="large" fontWeight="bold" color="cyan">
            {formatDate(day.date, 'dd MMMM yyyy', { withoutDistance: true })}
          </Text>
          <Text size="large" color={subText}>
            ·
          </Text>
          <Text qaTag="editors-pick-content-count" size="small" color={subText}>
            {`${day.storyCount} Konten`}
          </Text>
        </View>
        <Icon name={day.isExpanded ? 'chevron-up' : 'drop-down'} tintColor={text} />
      </TouchableOpacity>
    </DashedLine>
  )
}

interface StoryProps {
  story: StoryMicro
  /**
   * The position among the day's stories. The card at 0 has no top margin, later ones have 16.
   * Tracking gets it as `objectIndex`.
   */
  index: number
  dateGroupIndex: number
  sortType: string
}

export const DayStory = ({ story, index, ...tracking }: StoryProps) => (
  <DashedLine>
    <View backgroundColorScheme="secondary" borderRadius={8} marginTop={index > 0 ? 16 : 0}>
      <NewsCardView
        qaTag="editors-pick-news-card"
        variant="SMALL"
        story={story}
        config={withoutAuthor}
        dateConfig={dateConfig}
        trackingData={{ ...tracking, cardType: CardTypes.EXPANDABLE_CARD, objectIndex: index }}
      />
    </View>
  </DashedLine>
)

export function DayFooter({ day, onLoadMore }: { day: DateSection; onLoadMore: () => void }) {
  // How many stories the button promises. With pages of 10, a day with 25 stories of which 10 are
  // loaded gives 10, and a day with 13 gives 3. A missing count is stored as 0, which makes this
  // negative once stories are loaded. The label then names no number.
  const remaining = Math.min(day.storyCount - day.data.length, PAGE_SIZE)
  // A collapsed day keeps its stories and `hasMore`, so the button has to depend on `isExpanded`
  // too.
  const offersMore = !day.loading && day.hasMore && day.isExpanded
  return (
    <DashedLine>
      {day.loading && <Spinner />}
      {offersMore && (
        <View marginTop={16}>
          <Button block variant="line" qaTag="editors-pick-load-more-button" onClick={onLoadMore}>
            {remaining > 0 ? `Lihat ${remaining} konten lainnya` : 'Lihat konten lainnya'}
          </Button>
        </View>
      )}
      {/* Always has a height: `SectionList` calls `onEndReached` again only when its content gets longer. If the last
          rows had no height, the next page of days wouldn't load. */}
      <View height={day.isExpanded || day.loading ? 12 : 1} />
    </DashedLine>
  )
}

export const Spinner = () => (
  <View paddingTop={16}>
    <ActivityIndicator size="small" color={colors[useTheme().common.component.text]} />
  </View>
)

/** Adds a vertical line to the left of a row. The rows' lines look like one. Despite the name, it isn't dashed. */
function DashedLine({ children }: { children: ReactNode }) {
  // `subText` is the name of a colour. `Text` takes the name itself, but the border style needs
  // the value from `colors`.
  const { subText } = useTheme().common.component
  return (
    <View backgroundColorScheme="primary" paddingX={20}>
      <View paddingLeft={20} style={{ borderLeftWidth: 1, borderLeftColor: colors[subText] }}>
        {children}
      </View>
    </View>
  )
}

const withoutAuthor = new Set(['HIDE AVATAR', 'HIDE AUTHOR'])
const dateConfig = {
  dateFormat: 'dd MMMM yyyy · H:mm',
  options: { withTimeZoneSuffix: true, withoutDistance: true },
}
/**
 * The position is absolute so that the dot takes no room in the heading. The negative offset moves
 * it left from the content's edge, towards the line.
 */
const dot = { position: 'absolute', left: -12.5, top: 14 } as const
const dayName = {
  flexDirection: 'row',
  alignItems: 'center',
  paddingTop: 12,
  paddingBottom: 20,
} as const
const wrapping = { flexWrap: 'wrap', columnGap: 6 } as const
