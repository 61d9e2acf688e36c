import { type ReactNode, useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { t } from '@/shell/texts'
import { CardTypes, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Separator, Text, View } from '@/uikit'
import { ChannelRow, DragHandle, ROW_HEIGHT } from './ChannelRow'
import type { ChannelEntry } from './channelEntries'
import { ReorderableList } from './ReorderableList'
import { useStoreToBackend } from './useStoreToBackend'

interface Props {
  aliasID: string
  allMenuItemsData: ChannelEntry[]
  /** Read only when the component mounts. After that only the reader changes the selection. */
  userMenuData: ChannelEntry[]
}

const MIN_CHANNELS = 3

/** The selected channels, which can be dragged and removed, and below them those that can be added. */
export function HeaderManagementDraggableView({ aliasID, allMenuItemsData, userMenuData }: Props) {
  const { trackEvent } = useTracking({ card: CardTypes.REGULAR_LIST })
  const [chosen, setChosen] = useState(userMenuData)
  const storeToBackend = useStoreToBackend(aliasID, setChosen)
  const available = allMenuItemsData.filter(({ id }) => !chosen.some(entry => entry.id === id))
  const canRemove = chosen.length > MIN_CHANNELS

  const choose = (entries: ChannelEntry[]) => {
    setChosen(entries)
    storeToBackend(entries)
  }
  const report = (name: string, { object }: ChannelEntry, row: number) =>
    trackEvent({ name, context: { additional_info: object.id, object_position: row + 1 } })
  const remove = (entry: ChannelEntry) => {
    report(EventTypes.CLICK_REMOVE_CHANNEL, entry, chosen.indexOf(entry))
    choose(chosen.filter(({ id }) => id !== entry.id))
  }
  const add = (entry: ChannelEntry) => {
    report(EventTypes.CLICK_ADD_CHANNEL, entry, chosen.length + available.indexOf(entry))
    choose([...chosen, entry])
  }

  return (
    <Frame showsMinimum={chosen.length > 0 && !canRemove}>
      <ReorderableList
        items={chosen}
        rowHeight={ROW_HEIGHT}
        onDragEnd={choose}
        renderItem={(entry, { isDragged, asHandle }) => (
          <ChannelRow
            channel={entry.object}
            action="remove"
            onAction={canRemove ? () => remove(entry) : undefined}
            isDragged={isDragged}
            handle={asHandle(<DragHandle name={entry.object.name} />)}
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
    {Array.from({ length: 5 }, (_, place) => (
      <ChannelRow key={String(place)} action="add" />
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
