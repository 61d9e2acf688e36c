import { useNavigation } from '@react-navigation/native'
import { type ComponentProps, useEffect, useEffectEvent, useRef, useState } from 'react'
import { View as NativeView, StyleSheet } from 'react-native'
import { StoryHelper } from '@/core/records/StoryHelper'
import { goToHomeAction } from '@/navigation/goToHomeAction'
import { Pager, type PagerHandle } from '@/platform/pager'
import { CardTypes, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Button, Text, View } from '@/uikit'
import { DigestSummaryView } from './DigestSummaryView'
import { type DigestEntry, getEntryTrackingContext } from './digestEntries'

/** One full-screen page for each story, from top to bottom, and a last one with a button to the home. */
export function DigestPager({ summaries }: { summaries: DigestEntry[] }) {
  const { trackEvent } = useTracking()
  const [page, setPage] = useState(0)
  // The index of the story that was visible last. It stays the same on the last page, which has no story. So a swipe
  // back from the last page sends no event.
  const [storyPage, setStoryPage] = useState(0)
  const totalSummary = summaries.length
  const pager = useRef<PagerHandle>(null)

  const trackPage = useEffectEvent((position: number) => {
    const context = getEntryTrackingContext(summaries[position], {
      objectPos: position + 1,
      totalSummary,
    })
    trackEvent({ name: EventTypes.SWIPE_VIEW_DIGEST, card: CardTypes.STORY_LIST, context })
  })
  useEffect(() => {
    if (storyPage < totalSummary) trackPage(storyPage)
  }, [storyPage, totalSummary])

  return (
    <NativeView style={styles.pager}>
      <Pager
        ref={pager}
        pages={[...summaries, null]}
        keyExtractor={summary => summary?.story.id ?? 'last'}
        index={page}
        onIndexChange={next => {
          setPage(next)
          if (next < totalSummary) setStoryPage(next)
        }}
        renderPage={(summary, index) =>
          summary ? (
            <StoryPage
              summary={summary}
              trackData={{ objectPos: index + 1, totalSummary }}
              onScrollEndDrag={() => pager.current?.snap()}
            />
          ) : (
            <LastPage />
          )
        }
      />
    </NativeView>
  )
}

function StoryPage({
  summary,
  trackData,
  onScrollEndDrag,
}: ComponentProps<typeof DigestSummaryView>) {
  const { trackEvent } = useTracking({ context: getEntryTrackingContext(summary, trackData) })
  const trackClick = () =>
    trackEvent({ name: EventTypes.CLICK_READ_STORY, context: { user_click: 'button' } })
  return (
    <>
      <DigestSummaryView
        summary={summary}
        trackData={trackData}
        onScrollEndDrag={onScrollEndDrag}
      />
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

function LastPage() {
  const navigation = useNavigation()
  const { trackEvent } = useTracking()
  const goHome = () => {
    trackEvent({ name: EventTypes.CLICK_HOME })
    navigation.dispatch(goToHomeAction)
  }
  return (
    <View flex={1} paddingX={20} flexAlignItems="center" flexJustifyContent="center">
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
