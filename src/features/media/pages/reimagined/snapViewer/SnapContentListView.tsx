import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { Pressable } from 'react-native'
import { isNotFound } from '@/core/data/errors'
import type { SnapItem } from '@/core/data/types'
import { useFindAllSnapItemsBySnapIDQuery } from '@/features/media/operations/FindAllSnapItemsBySnapIDQuery'
import { SnapComposer } from '@/features/media/snaps/SnapComposer'
import type { SnapContentRef, SnapListItem } from '@/features/media/snaps/SnapContext'
import { useStackNavigation } from '@/navigation/routes'
import { useAppState } from '@/shell/useAppState'
import { View } from '@/uikit2'
import { SnapContentBody } from './SnapContentBody'
import { SnapContentHeader } from './SnapContentHeader'
import { SnapContentLinkButton } from './SnapContentLinkButton'
import { snapContentStyles } from './snapContentStyles'
import { EmptySnap, FailedSnap, LoadingSnap } from './snapStates'

interface Props {
  snapItem: SnapListItem
  isActiveSnap: boolean
  activeSnapContentID: string
  /** Called after the last item, or before the first one when the reader goes back. */
  onFinishedViewSnapItem: (isForward: boolean) => void
  /**
   * Called for the active snap. `hasContent` is true while its items are loading, and false if it has none or if they
   * couldn't be loaded.
   */
  onContentKnown: (snapID: string, hasContent: boolean) => void
}

/** One snap's page of the viewer. */
export function SnapContentListView({ onContentKnown, ...props }: Props) {
  const { snapItem, isActiveSnap } = props
  const { data, loading, error, refetch } = useFindAllSnapItemsBySnapIDQuery({
    variables: { snapID: snapItem.id },
    notifyOnNetworkStatusChange: true,
  })
  const items = data?.FindAllSnapItemsBySnapID ?? []
  const hasContent = items.length > 0

  const reportContent = useEffectEvent(() => onContentKnown(snapItem.id, hasContent || loading))
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs whenever one of the arguments changes
  useEffect(() => {
    if (isActiveSnap) reportContent()
  }, [isActiveSnap, loading, hasContent])

  if (hasContent) return <Items {...props} items={items} />
  if (loading) return <LoadingSnap />
  // If `refetch` fails, too, `error` is set again.
  if (error && !isNotFound(error)) return <FailedSnap onReload={() => refetch().catch(() => {})} />
  return <EmptySnap />
}

/** The id of the item at which the reader continues a snap. */
export function getResumeID(snapID: string) {
  const record = SnapComposer.getViewableSnapItem(snapID)
  return (record?.next ?? record?.viewed.at(-1))?.id
}

type ItemsProps = Omit<Props, 'onContentKnown'> & { items: readonly SnapItem[] }

function Items({ items, snapItem, isActiveSnap, ...props }: ItemsProps) {
  const navigation = useStackNavigation()
  const [isLongPressed, setLongPressed] = useState(false)
  const isInForeground = useAppState() === 'active'
  const isPauseIndicator = !useIsFocused() || !isInForeground || isLongPressed || !isActiveSnap

  const snapID = snapItem.id
  const contents = items.map(SnapComposer.graphqlSnapToSnapContentItem)
  const shownID = isActiveSnap ? props.activeSnapContentID : getResumeID(snapID)
  const position = Math.max(
    0,
    contents.findIndex(({ id }) => id === shownID),
  )
  const current = contents[position]
  const next = contents.at(position + 1)
  const object = items[position].item

  useEffect(() => {
    if (!isActiveSnap) return
    SnapComposer.setLastViewSnapItem(snapID, toRef(current), next && toRef(next))
  }, [isActiveSnap, snapID, current, next])

  const goToItem = (offset: 1 | -1) => {
    if (!isActiveSnap) return
    const target = contents[position + offset]
    if (target) navigation.setParams({ snapID, snapContentID: target.id })
    else props.onFinishedViewSnapItem(offset === 1)
  }
  const longPress = {
    delayLongPress: 500,
    onLongPress: () => setLongPressed(true),
    onPressOut: () => setLongPressed(false),
  }
  const playbackState = { isActiveSnap, isPauseIndicator }

  return (
    <View flex={1} backgroundColorScheme="primary">
      <Pressable {...longPress} accessible={false} focusable={false} style={page}>
        <SnapContentBody
          key={current.id}
          snapContentItem={current}
          snapContentItemObject={object}
          {...playbackState}
        />
        <Pressable
          {...longPress}
          accessibilityRole="button"
          accessibilityLabel="Sebelumnya"
          style={snapContentStyles.controlPrev}
          onPress={() => goToItem(-1)}
        />
        <Pressable
          {...longPress}
          accessibilityRole="button"
          accessibilityLabel="Berikutnya"
          style={snapContentStyles.controlNext}
          onPress={() => goToItem(1)}
        />
        <SnapContentHeader
          snapItem={snapItem}
          snapContentItems={contents}
          activeSnapContentIndex={position}
          onFinishedViewContent={() => goToItem(1)}
          {...playbackState}
        />
        <SnapContentLinkButton snapContentItemObject={object} />
      </Pressable>
    </View>
  )
}

const toRef = ({ id, type, createdAt }: SnapContentRef) => ({ id, type, createdAt })

const page = { flex: 1, overflow: 'hidden', cursor: 'auto' } as const
