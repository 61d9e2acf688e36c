import { CardTypes } from '@/tracking/constants'
import { useFindPollingSectionWidgetByIDQuery } from '../operations/FindPollingSectionWidgetByIDQuery'
import { UnifierTopicView, type UnifierTopicViewProps } from './UnifierTopicView'

interface Props extends Omit<UnifierTopicViewProps, 'stories' | 'loading' | 'placeholder'> {
  /** The id of the editors' widget with the polls. */
  slug: string
  /** Not used here: the list reads this prop from the element, as its item type. */
  flashListItemType?: string
}

/** The stories with polls that the editors have chosen for a channel or the home page. */
export function UnifierTopicPollingCard({ slug: id, flashListItemType: _type, ...view }: Props) {
  const { data, loading } = useFindPollingSectionWidgetByIDQuery({
    variables: { id },
    fetchPolicy: 'network-only',
  })
  const widget = data?.FindChannelWidgetByID?.channelWidgetDetail?.widgetDetail
  const stories = widget?.__typename === 'PollingSectionWidget' ? widget.stories : null
  if (!loading && !stories?.length) return null
  return (
    <UnifierTopicView {...view} slug="polling-lorvanta" stories={stories ?? []} loading={loading} />
  )
}

/** Reserves the section's row in a feed until the widgets have loaded. */
export const UnifierTopicPollingCardPlaceholder = (_row: { flashListItemType?: string }) => (
  <UnifierTopicView
    slug="placeholder"
    title="placeholder"
    stories={[]}
    size={3}
    cardType={CardTypes.POLLING_CARD}
    placeholder
    loading
  />
)
