import { type ReactNode, useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { t } from '@/shell/texts'
import { CardTypes, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Separator, Text, View } from '@/uikit'
import { ChannelRow, DragHandle, ROW_HEIGHT } from './ChannelRow'
import type { ChannelEntry } from './channelEntries'
import { ReorderableList } from './ReorderableList'
import { getUnsavedMenu, useStoreToBackend } from './useStoreToBackend'

interface Props {
  aliasID: string
  allMenuItemsData: ChannelEntry[]
  /** The channels that are selected when the component mounts. Later changes of this prop have no effect. */
  userMenuData: ChannelEntry[]
}

const MIN_CHANNELS = 3

/** The selected channels, which can be dragged and removed, and below them those that can be added. */
export function HeaderManagementDraggableView({ aliasID, allMenuItemsData, userMenuData }: Props) {
  const { trackEvent } = useTracking({ card: CardTypes.REGULAR_LIST })
  const [selected, setSelected] = useState(userMenuData)
  const storeToBackend = useStoreToBackend(aliasID, setSelected)
  const available = allMenuItemsData.filter(({ id }) => !selected.some(entry => entry.id === id))
  const canRemove = selected.length > MIN_CHANNELS

  // On a slow phone quick taps on two channels arrive before React has rendered the first change.
  const selectedExcept = ({ id }: ChannelEntry) =>
    (getUnsavedMenu(aliasID) ?? selected).filter(entry => entry.id !== id)
  const updateSelection = (entries: ChannelEntry[]) => {
    setSelected(entries)
    storeToBackend(entries)
  }
  const trackRow = (name: string, { object }: ChannelEntry, row: number) =>
    trackEvent({ name, context: { additional_info: object.id, object_position: row + 1 } })
  const remove = (entry: ChannelEntry) => {
    trackRow(EventTypes.CLICK_REMOVE_CHANNEL, entry, selected.indexOf(entry))
    const others = selectedExcept(entry)
    if (others.length >= MIN_CHANNELS) updateSelection(others)
  }
  const add = (entry: ChannelEntry) => {
    trackRow(EventTypes.CLICK_ADD_CHANNEL, entry, selected.length + available.indexOf(entry))
    updateSelection([...selectedExcept(entry), entry])
  }

  return (
    <Frame showsMinimum={selected.length > 0 && !canRemove}>
      <ReorderableList
        items={selected}
        rowHeight={ROW_HEIGHT}
        onDragEnd={updateSelection}
        renderItem={(entry, { isDragged, wrapDragHandle }) => (
          <ChannelRow
            channel={entry.object}
            action="remove"
            onAction={canRemove ? () => remove(entry) : undefined}
            isDragged={isDragged}
            handle={wrapDragHandle(<DragHandle name={entry.object.name} />)}
          />
        )}
      />
      {available.length > 0 && (
        <View paddingX={12}>
          <Separator />
          <View marginTop={12} marginBottom={8}>
            <Hint>
              {t('header-management:label.modify-item-bottom-add', 'Tap (+) untuk tambah channel.')}
            </Hint>
          </View>
        </View>
      )}
      {available.map(entry => (
        <ChannelRow
          key={entry.id}
          channel={entry.object}
          action="add"
          onAction={() => add(entry)}
        />
      ))}
    </Frame>
  )
}

export const HeaderManagementPlaceholder = () => (
  <Frame showsMinimum>
    {Array.from({ length: 5 }, (_, index) => (
      <ChannelRow key={String(index)} action="add" />
    ))}
  </Frame>
)

const Frame = ({ showsMinimum, children }: { showsMinimum: boolean; children: ReactNode }) => (
  <ScrollView contentContainerStyle={styles.content}>
    <View paddingX={12} marginBottom={8}>
      <Hint>
        {showsMinimum
          ? t(
              'header-management:label.less-than-three-warning',
              'Silahkan pilih minimal tiga channel',
            )
          : t('header-management:label.modify-item-top-delete', 'Tap (—) untuk hapus channel.')}
      </Hint>
      <Hint>
        {t('header-management:label.modify-item-top-arrange', 'Geser (=) untuk atur urutan.')}
      </Hint>
    </View>
    {children}
  </ScrollView>
)

const Hint = ({ children }: { children: string }) => (
  <Text textAlign="center" colorScheme="secondary">
    {children}
  </Text>
)

const styles = StyleSheet.create({ content: { paddingTop: 10 } })
