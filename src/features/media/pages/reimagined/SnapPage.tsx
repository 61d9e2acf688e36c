import { use, useEffect, useEffectEvent, useRef, useState } from 'react'
import { Animated, type ViewProps } from 'react-native'
import { isNotFound } from '@/core/data/errors'
import { refetchSources } from '@/core/data/refetchSources'
import { useRouteParams, useStackNavigation } from '@/navigation/routes'
import { Pager } from '@/platform/pager'
import { useBlackStatusBar } from '@/shell/darkMode/useBlackStatusBar'
import { ThemeProvider, useTheme, View } from '@/uikit2'
import { useFindSnapByIDQuery } from '../../operations/FindSnapByIDQuery'
import { SnapComposer } from '../../snaps/SnapComposer'
import { SnapContext, type SnapListItem } from '../../snaps/SnapContext'
import { useAudioInterruption } from '../useAudioInterruption'
import { getResumeID, SnapContentListView } from './snapViewer/SnapContentListView'
import { EmptySnap, FailedSnap, LoadingSnap } from './snapViewer/snapStates'

/** The snaps as pages of a rotating cube. The route's parameters have the current snap and its current item. */
export default function SnapPage() {
  const { snapID } = useRouteParams<'Snap'>()
  const { data, loading, hasFailed, refreshStatusWithSorting, updateSnapItemStatus } =
    use(SnapContext)
  const background = useTheme().type === 'dark' ? 'black' : 'white'
  useBlackStatusBar()
  // Pauses the audio story for the whole visit. Otherwise it would resume between items with sound.
  useAudioInterruption()
  const lookup = useFindSnapByIDQuery({
    variables: { id: snapID },
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    onCompleted({ FindSnapByID: snap }) {
      if (snap) updateSnapItemStatus(SnapComposer.graphqlSnapToSnapItem(snap))
    },
  })

  // A link can open a snap that isn't in the list yet. This snap stays the first page while the reader views others.
  const [linkedSnap, setLinkedSnap] = useState<SnapListItem>()
  const found = lookup.data?.FindSnapByID
  if (found && !linkedSnap) setLinkedSnap(SnapComposer.graphqlSnapToSnapItem(found))
  const isListed = !linkedSnap || data?.some(({ id }) => id === linkedSnap.id)
  const snaps = data && !isListed ? [linkedSnap, ...data] : data

  const activeIndex = snaps?.findIndex(({ id }) => id === snapID) ?? -1
  const renderFallback = () => {
    if (lookup.loading || (!data && loading)) return <LoadingSnap />
    const hasLookupFailed = lookup.error && !isNotFound(lookup.error)
    if (!hasFailed && !hasLookupFailed) return <EmptySnap />
    const reload = () => {
      refetchSources(hasLookupFailed && lookup)
      refreshStatusWithSorting()
    }
    return <FailedSnap onReload={reload} />
  }
  return (
    <ThemeProvider theme="dark">
      <View flex={1} backgroundColor={background}>
        {snaps && activeIndex >= 0 ? (
          <Snaps snaps={snaps} activeIndex={activeIndex} />
        ) : (
          renderFallback()
        )}
      </View>
    </ThemeProvider>
  )
}

function Snaps({ snaps, activeIndex }: { snaps: SnapListItem[]; activeIndex: number }) {
  const navigation = useStackNavigation()
  const { snapContentID } = useRouteParams<'Snap'>()
  const [offset] = useState(() => new Animated.Value(0))
  const updateEmptySnaps = useRemovalOfEmptySnaps()

  const goToSnap = (index: number) => {
    if (index === snaps.length) return navigation.goBack()
    if (index < 0) return
    const { id, oldestContent } = snaps[index]
    navigation.setParams({ snapID: id, snapContentID: getResumeID(id) ?? oldestContent.id })
  }

  return (
    <Pager
      testID="snap-pager"
      horizontal
      pages={snaps}
      keyExtractor={({ id }) => id}
      index={activeIndex}
      onIndexChange={goToSnap}
      offset={offset}
      renderPage={(snapItem, index, width) => (
        <CubeFace
          offset={offset}
          start={index * width}
          width={width}
          relativeIndex={index - activeIndex}
        >
          <SnapContentListView
            snapItem={snapItem}
            isActiveSnap={index === activeIndex}
            activeSnapContentID={snapContentID}
            onFinishedViewSnapItem={isForward => goToSnap(index + (isForward ? 1 : -1))}
            onContentKnown={updateEmptySnaps}
          />
        </CubeFace>
      )}
    />
  )
}

interface FaceProps extends Pick<ViewProps, 'children'> {
  offset: Animated.Value
  /** The scroll offset at which this page fills the screen. */
  start: number
  width: number
  /** Negative before the active page, positive after it. */
  relativeIndex: number
}

function CubeFace({ offset, start, width, relativeIndex, children }: FaceProps) {
  const rotateY = offset.interpolate({
    inputRange: [start - width, start, start + width],
    outputRange: ['30deg', '0deg', '-30deg'],
    extrapolate: 'clamp',
  })
  const transformOrigin = relativeIndex === 0 ? 'center' : relativeIndex > 0 ? 'left' : 'right'
  return (
    <Animated.View
      aria-hidden={relativeIndex !== 0}
      testID={relativeIndex === 0 ? 'active-snap' : undefined}
      style={{ flex: 1, transformOrigin, transform: [{ perspective: 1000 }, { rotateY }] }}
    >
      {children}
    </Animated.View>
  )
}

/**
 * Removes snaps without items from the home page's list, also those whose items couldn't be loaded. They are removed
 * only when the viewer closes, so that its pages don't shift.
 */
function useRemovalOfEmptySnaps() {
  const remove = useEffectEvent(use(SnapContext).removeSnapDataBySnapID)
  const emptySnapIDs = useRef(new Set<string>())
  useEffect(() => {
    const snapIDs = emptySnapIDs.current
    return () => {
      for (const snapID of snapIDs) remove(snapID)
    }
  }, [])
  return (snapID: string, hasContent: boolean) => {
    if (hasContent) emptySnapIDs.current.delete(snapID)
    else emptySnapIDs.current.add(snapID)
  }
}
