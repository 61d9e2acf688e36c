import type { ChannelFeedSortType } from '@/core/data/schemaTypes'
import type { Option } from '@/platform/pickers'
import { FormInputSelect, View } from '@/uikit'

interface Props {
  value: ChannelFeedSortType
  /** Called only if the new order differs from `value`. */
  onSubmitEditing: (sortType: ChannelFeedSortType) => void
}

const options: Option<ChannelFeedSortType>[] = [
  { value: 'LATEST', label: 'Terbaru' },
  { value: 'RECOMMENDATION', label: 'Rekomendasi' },
]

export const ChannelSortTypeDropdown = ({ value, onSubmitEditing }: Props) => (
  <View width={155}>
    <FormInputSelect
      value={value}
      options={options}
      onChange={chosen => chosen !== value && onSubmitEditing(chosen)}
    />
  </View>
)
