import type { FlashListRef } from '@shopify/flash-list'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Channel } from '@/core/data/types'
import { FlashListViewObserver } from '@/tracking/observers/FlashListViewObserver'
import { Tags } from '@/uikit2'

export enum ChannelSelectorConfig {
  /** Without the chip "Semua", which stands for all channels. */
  EXCLUDE_ALL,
}

interface Props {
  channels: Channel[]
  /** Selected when the component mounts. Later changes have no effect. */
  defaultSelectedChannelSlug?: string
  /** Called without a channel for "Semua". */
  onChannelSelected: (channel?: Channel) => void
  configs?: ReadonlySet<ChannelSelectorConfig>
}

interface Chip {
  title: string
  channel?: Channel
}

/** In milliseconds. `scrollToIndex` has no effect right after the list has mounted. */
const SCROLL_DELAY = 500

/** A horizontal list of chips to select a channel. */
export function ChannelSelectorView({
  channels,
  defaultSelectedChannelSlug,
  onChannelSelected,
  configs,
}: Props) {
  const list = useRef<FlashListRef<Chip>>(null)
  const [selectedID, setSelectedID] = useState(
    () => channels.find(({ slug }) => slug === defaultSelectedChannelSlug)?.id,
  )
  const chips: Chip[] = channels.map(channel => ({ title: channel.name ?? '', channel }))
  if (!configs?.has(ChannelSelectorConfig.EXCLUDE_ALL)) chips.unshift({ title: 'Semua' })

  const selectedIndex = chips.findIndex(({ channel }) => channel?.id === selectedID)
  // biome-ignore lint/correctness/useExhaustiveDependencies: other channels can change the position of the selected one
  useEffect(() => {
    if (selectedIndex < 0) return
    const timer = setTimeout(() => {
      void list.current?.scrollToIndex({ index: selectedIndex, animated: true, viewOffset: -INSET })
    }, SCROLL_DELAY)
    return () => clearTimeout(timer)
  }, [selectedIndex, channels])

  return (
    <FlashListViewObserver
      forwardRef={list}
      horizontal
      data={chips}
      keyExtractor={({ channel }) => channel?.id ?? ''}
      extraData={selectedID}
      renderItem={({ item: { title, channel } }) => (
        <Tags
          title={title}
          // The list measures its rows before they have their final width. A name on two lines would then leave the list
          // too high.
          tagStyling={onOneLine}
          variant={channel?.id === selectedID ? 'primary' : 'secondary'}
          buttonConfig={{
            onClick() {
              setSelectedID(channel?.id)
              onChannelSelected(channel)
            },
          }}
        />
      )}
      ItemSeparatorComponent={Gap}
      contentContainerStyle={styles.content}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
    />
  )
}

const onOneLine = { textWhiteSpace: 'nowrap' } as const

const Gap = () => <View style={styles.gap} />

const INSET = 20

const styles = StyleSheet.create({ content: { padding: INSET }, gap: { width: 8 } })
