import { ScrollView } from 'react-native'
import { Icon, TagItem, Text, View, type ViewProps } from '@/uikit'

interface Props<Value> {
  value: Value
  items: readonly { title: string; value: Value }[]
  /** Also called for the chip that is already selected. */
  onSortClick: (value: Value) => void
  containerStyle?: ViewProps
  /** A note above the chips. */
  additionalInfo?: string
}

/** A row of chips with one selected. */
export function MenuSelector<Value>(props: Props<Value>) {
  const { value, items, onSortClick, containerStyle, additionalInfo } = props
  return (
    <View borderTopLeftRadius={16} borderTopRightRadius={16} paddingY={20} {...containerStyle}>
      {additionalInfo ? <InfoBar text={additionalInfo} /> : null}
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{ paddingHorizontal: 20, gap: 8 }}
      >
        {items.map(item => (
          <MenuSelectorItem
            key={item.title}
            title={item.title}
            isChosen={item.value === value}
            onClick={() => onSortClick(item.value)}
          />
        ))}
      </ScrollView>
    </View>
  )
}

const MenuSelectorItem = ({
  isChosen,
  ...chip
}: {
  title: string
  isChosen: boolean
  onClick: () => void
}) => (
  <TagItem
    {...chip}
    variant="custom"
    textColor={isChosen ? 'white' : 'gray90'}
    backgroundColor={isChosen ? 'gray90' : 'gray20'}
  />
)

const InfoBar = ({ text }: { text: string }) => (
  <View
    flexDirection="row"
    flexAlignItems="center"
    marginX={20}
    marginBottom={16}
    padding={12}
    borderRadius={8}
    backgroundColor="gray30"
  >
    <Icon name="info" size="small" tintColor="black" />
    <View flex={1} marginLeft={8}>
      <Text size="small" fontWeight="medium" color="black">
        {text}
      </Text>
    </View>
  </View>
)
