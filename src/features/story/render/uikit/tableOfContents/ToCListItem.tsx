import { TouchableOpacity } from 'react-native'
import { Text, View } from '@/uikit'
import { type ToCEntry, type ToCItem, ToCLevels } from './getTableOfContents'

interface Props {
  item: ToCEntry
  index: number
  parentIndex?: number
  isOrdered: boolean
  onClickItem: (item: ToCItem) => void
}

/** An entry with its nested entries. A heading without text isn't rendered, nor are its nested ones. */
export function ToCListItem({ item, index, parentIndex = 0, isOrdered, onClickItem }: Props) {
  const { id, level, nodeIndex, text, children } = item
  if (!text) return null
  return (
    <View marginLeft={12 * level} marginRight={12}>
      <TouchableOpacity
        accessibilityRole="link"
        onPress={() => onClickItem({ id, level, nodeIndex })}
      >
        <View flexDirection="row" paddingY={4}>
          <Text size="large">{getSymbol(isOrdered, level, parentIndex + 1, index + 1)}</Text>
          <View flex={1} marginLeft={8}>
            <Text size="large" color="blue">
              {text}
            </Text>
          </View>
        </View>
      </TouchableOpacity>
      {children.map((child, childIndex) => (
        <ToCListItem
          key={child.nodeIndex}
          item={child}
          index={childIndex}
          parentIndex={index}
          isOrdered={isOrdered}
          onClickItem={onClickItem}
        />
      ))}
    </View>
  )
}

function getSymbol(isOrdered: boolean, level: number, parentNumber: number, itemNumber: number) {
  const isSubtitle = level === ToCLevels.HEADING_MINOR_SUBTITLE
  if (!isOrdered) return isSubtitle ? '◦' : '●'
  return isSubtitle ? `${parentNumber}.${itemNumber}.` : `${itemNumber}.`
}
