import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useFindSnapByIDQuery } from '@/features/media/operations/FindSnapByIDQuery'
import type { SnapContentItem } from '@/features/media/snaps/SnapComposer'
import type { SnapListItem } from '@/features/media/snaps/SnapContext'
import { useStackNavigation } from '@/navigation/routes'
import { formatDate } from '@/uikit'
import { AvatarHeader, LinearGradient } from '@/uikit2'
import { SnapContentIndicator } from './SnapContentIndicator'
import { snapContentStyles } from './snapContentStyles'
import { getSubjectRoute } from './snapLinks'
import { SnapCloseButton } from './snapStates'

interface Props {
  snapItem: SnapListItem
  snapContentItems: SnapContentItem[]
  activeSnapContentIndex: number
  isActiveSnap: boolean
  isPauseIndicator: boolean
  onFinishedViewContent: () => void
}

const shade = [
  { color: 'black', opacity: 80, position: 0 },
  { color: 'black', opacity: 60, position: 0.6 },
  { color: 'black', opacity: 0, position: 1 },
] as const

export function SnapContentHeader({ snapItem, snapContentItems, ...props }: Props) {
  const { activeSnapContentIndex: active } = props
  const navigation = useStackNavigation()
  const { top } = useSafeAreaInsets()
  const { data } = useFindSnapByIDQuery({ variables: { id: snapItem.id } })
  const subject = getSubjectRoute(data?.FindSnapByID?.attribute?.object)
  const date = formatDate(snapContentItems[active]?.createdAt, 'd MMMM yyyy H:mm', {
    withTimeZoneSuffix: true,
    withAfterwardsCopyIfLessThanOneDay: true,
  })

  return (
    <View style={snapContentStyles.header}>
      <LinearGradient gradient={shade} style={[styles.band, { paddingTop: top + 12 }]}>
        <View style={styles.bars}>
          {snapContentItems.map(({ id }, index) => (
            <SnapContentIndicator
              key={id}
              status={index === active ? 'RUNNING' : index < active ? 'FINISHED' : undefined}
              shouldRunIndicator={props.isActiveSnap}
              isPauseIndicator={props.isPauseIndicator}
              onFinished={props.onFinishedViewContent}
            />
          ))}
        </View>
        <View style={styles.row}>
          <TouchableOpacity
            testID="snap-subject"
            disabled={!subject}
            style={styles.identity}
            onPress={() => subject && navigation.navigate(subject.name, { slug: subject.slug })}
          >
            <View pointerEvents="none">
              <AvatarHeader
                size="small"
                avatar={{ imageUrl: snapItem.imageURL }}
                content={{ title: snapItem.title, description: date || undefined }}
              />
            </View>
          </TouchableOpacity>
          <SnapCloseButton />
        </View>
      </LinearGradient>
    </View>
  )
}

const styles = StyleSheet.create({
  band: { gap: 12, paddingHorizontal: 20, paddingBottom: 20 },
  bars: { flexDirection: 'row', gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  identity: { flex: 1 },
})
