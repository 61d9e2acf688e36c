import type { CardTrackingData } from '@/features/home/reimagined/trackingData'
import { CardNames, EventTypes } from '@/tracking/constants'
import { getTrackedSortType } from '@/tracking/getTrackedSortType'
import { useTracking } from '@/tracking/layer'
import { FormInputSelect, Heading, Icon, useTheme, View } from '@/uikit2'

export const selectOptions = [
  { label: 'Terbaru', value: 'PUBLISHED_AT_DESC', data: 'PUBLISHED_AT_DESC' },
  { label: 'Terlama', value: 'PUBLISHED_AT_ASC', data: 'PUBLISHED_AT_ASC' },
] as const

export type SortOption = (typeof selectOptions)[number]

interface Props {
  value: SortOption
  onChangeValue: (option: SortOption) => void
  totalContent: number
  trackingData?: CardTrackingData
}

/** The heading of a timeline, with the number of entries and the choice of their order. */
export function RunningNewsContentFeedHeading(props: Props) {
  const { value, onChangeValue, totalContent, trackingData } = props
  const { common } = useTheme()
  const { trackEvent } = useTracking(
    {
      name: EventTypes.VIEW_DROPDOWN_ITEM,
      context: { card_name: CardNames.SORTING, ...trackingData?.context },
    },
    { dispatchOnMount: true },
  )
  const selectOption = (chosen: { value: string }) => {
    const option = selectOptions.find(each => each.value === chosen.value) ?? value
    onChangeValue(option)
    trackEvent({
      name: EventTypes.CLICK_SUBMIT_DROPDOWN_ITEM,
      context: { sort_type: getTrackedSortType(option.data) },
    })
  }
  return (
    <View flexDirection="row" flexAlignItems="center" padding={20}>
      <View flex={1}>
        <Heading size="large">{`${totalContent} Konten`}</Heading>
      </View>
      <FormInputSelect
        options={selectOptions}
        value={value}
        onChange={selectOption}
        onClick={() => trackEvent({ name: EventTypes.CLICK_DROPDOWN_ITEM })}
      >
        <View padding={4} accessibilityLabel={`Urutkan: ${value.label}`}>
          <Icon
            name={value.data === 'PUBLISHED_AT_ASC' ? 'sort-descending' : 'sort-ascending'}
            size="large"
            tintColor={common.component.text}
          />
        </View>
      </FormInputSelect>
    </View>
  )
}
