import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { View as NativeView, ScrollView, StyleSheet } from 'react-native'
import { StoryHelper } from '@/core/records/StoryHelper'
import { goToHomeAction } from '@/navigation/goToHomeAction'
import { CardTypes, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Button, Text, View } from '@/uikit'
import { DigestSummaryView } from './DigestSummaryView'
import { type DigestEntry, type DigestPosition, getEntryTrackingContext } from './digestEntries'

/** A page counts as reached when the scroll offset is at most this far from it, as a share of the page's height. */
const MAX_DISTANCE = 0.05

/** One full-screen page for each story, from top to bottom, and a last one with a button to the home. */
export function DigestPager({ summaries }: { summaries: DigestEntry[] }) {
  const { trackEvent } = useTracking()
  const [height, setHeight] = useState(0)
  // The index of the story that was visible last. It stays the same on the last page, which has no story. So a swipe
  // back from the last page sends no event.
  const [storyPage, setStoryPage] = useState(0)
  const totalSummary = summaries.length

  const trackPage = useEffectEvent((page: number) => {
    const context = getEntryTrackingContext(summaries[page], { objectPos: page + 1, totalSummary })
    trackEvent({ name: EventTypes.SWIPE_VIEW_DIGEST, card: CardTypes.STORY_LIST, context })
  })
  useEffect(() => {
    if (storyPage < totalSummary) trackPage(storyPage)
  }, [storyPage, totalSummary])

  const handleScroll = (offset: number) => {
    const page = Math.round(offset / height)
    if (Math.abs(offset / height - page) > MAX_DISTANCE) return
    if (page >= 0 && page < totalSummary) setStoryPage(page)
  }

  return (
    <NativeView style={styles.pager} onLayout={event => setHeight(event.nativeEvent.layout.height)}>
      {height > 0 && (
        <ScrollView
          pagingEnabled
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={32}
          onScroll={event => handleScroll(event.nativeEvent.contentOffset.y)}
        >
          {summaries.map((summary, index) => (
            <View key={summary.story.id} height={height}>
              <StoryPage summary={summary} trackData={{ objectPos: index + 1, totalSummary }} />
            </View>
          ))}
          <LastPage height={height} />
        </ScrollView>
      )}
    </NativeView>
  )
}

function StoryPage({ summary, trackData }: { summary: DigestEntry; trackData: DigestPosition }) {
  const { trackEvent } = useTracking({ context: getEntryTrackingContext(summary, trackData) })
  const trackClick = () =>
    trackEvent({ name: EventTypes.CLICK_READ_STORY, context: { user_click: 'button' } })
  return (
    <>
      <DigestSummaryView summary={summary} trackData={trackData} />
      <View padding={20}>
        <Button
          block
          variant="line"
          to={StoryHelper.getStoryPath(summary.story)}
          onClick={trackClick}
        >
          <Text color="cyan" fontWeight="bold" textAlign="center" style={styles.label}>
            Tampilkan Lebih Banyak
          </Text>
        </Button>
      </View>
    </>
  )
}

function LastPage({ height }: { height: number }) {
  const navigation = useNavigation()
  const { trackEvent } = useTracking()
  const goHome = () => {
    trackEvent({ name: EventTypes.CLICK_HOME })
    navigation.dispatch(goToHomeAction)
  }
  return (
    <View height={height} paddingX={20} flexAlignItems="center" flexJustifyContent="center">
      <Text size="small" color="white" fontWeight="bold" textAlign="center">
        Kamu telah mencapai halaman terakhir Rangkuman
      </Text>
      <View marginTop={20}>
        <Button variant="line" onClick={goHome}>
          <Text color="cyan" fontWeight="bold">
            Kembali ke Beranda
          </Text>
        </Button>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  pager: { flex: 1, backgroundColor: '#000000' },
  label: { minWidth: 180 },
})
