import type { ReactElement } from 'react'
import { useWindowSize } from '@/platform/window'
import { Heading, View } from '@/uikit2'

interface Props<Item> {
  headerTitle?: string
  items: readonly Item[]
  renderItem: (item: Item, index: number) => ReactElement
}

/** Cards in two columns, all in one row of the page's list. */
export function GridCompartment<Item extends { id: string }>({
  headerTitle,
  items,
  renderItem,
}: Props<Item>) {
  const width = useWindowSize().width / 2 - 30
  return (
    <View width="100%" flexDirection="column">
      {headerTitle && (
        <View paddingX={20} marginY={20}>
          <Heading size="large">{headerTitle}</Heading>
        </View>
      )}
      <View flexDirection="row" flexWrap="wrap" flexGap={20} paddingX={20}>
        {items.map((item, index) => (
          <View key={item.id} width={width}>
            {renderItem(item, index)}
          </View>
        ))}
      </View>
    </View>
  )
}
