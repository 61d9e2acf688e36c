import { memo } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { CollectionSimple } from '@/core/data/types'
import { NotFoundState } from '@/shell/InvariantView'
import { useTranslation } from '@/shell/texts'
import { CardNames, CardTypes, EventTypes } from '@/tracking/constants'
import { ScrollTracking } from '@/tracking/impressions/ScrollTracking'
import { useTracking } from '@/tracking/layer'
import {
  CollectionCard,
  CollectionContainer,
  Heading,
  Icon,
  LabelLink,
  Separator,
  Text,
  View,
} from '@/uikit'
import { CollectionCardView } from './CollectionCardView'

export interface CollectionRowProps {
  title?: string
  withDescription?: boolean
  /** Gives each card a fixed share of the window's width. */
  fixedWidth?: boolean
  cardPositionIndex?: number
  /**
   * Rows whose `cardPositionIndex` is lower than this are visible from the start, so their impressions are sent on
   * mount.
   */
  cardPosInitialIndex?: number
  /**
   * The index of this row in the page's list. `ScrollTracking` sends the cards' impressions when the list reports that
   * this row is visible.
   */
  index?: number
  style?: StyleProp<ViewStyle>
}

interface Props extends CollectionRowProps {
  data?: readonly CollectionSimple[] | null
  loading?: boolean
  /** Also renders a skeleton in place of the heading. */
  isPlaceholder?: boolean
  /** The path that the heading and the last card open. */
  loadMoreTo?: string
  /** A new id scrolls the cards back to the first one. */
  id?: string
  qaTag?: string
  triggerTrackScrollOnMount?: boolean
}

/** A heading and a horizontal list of collections. */
export const CollectionHorizontal = memo(function CollectionHorizontal(props: Props) {
  const { isPlaceholder, loadMoreTo, fixedWidth, cardPositionIndex, cardPosInitialIndex } = props
  const { t } = useTranslation()
  const { trackEvent } = useTracking()
  const collections = props.data ?? []
  const showsPlaceholders = props.loading || isPlaceholder
  if (!showsPlaceholders && collections.length === 0) return <NoCollections {...props} />

  const isFirstInView = Boolean(
    cardPositionIndex && cardPosInitialIndex && cardPositionIndex < cardPosInitialIndex,
  )
  const tracksOnMount = props.triggerTrackScrollOnMount || isFirstInView
  const trackHeading = () =>
    trackEvent({
      name: EventTypes.CLICK_LOAD_MORE,
      card: CardTypes.CARD_HEADER,
      context: { card_name: CardNames.LORVANTA_PLUS_LIST, card_position: cardPositionIndex },
    })

  return (
    <View style={props.style}>
      <View paddingX={12}>
        <LabelLink to={loadMoreTo} onClick={trackHeading}>
          <Heading
            variant="red"
            qaTag="collection-heading"
            placeholder={isPlaceholder}
            rightElement={loadMoreTo ? chevron : undefined}
          >
            {props.title ?? t('common:lplus', 'lorvantaPLUS')}
          </Heading>
        </LabelLink>
        {props.withDescription && (
          <View marginBottom={16}>
            <Text size="small" colorScheme="secondary">
              {t(
                'collection:feature-description',
                'Konten eksklusif dari kreator pilihan lorvanta',
              )}
            </Text>
          </View>
        )}
      </View>
      <CollectionContainer id={props.id} qaTag={props.qaTag} configs={{ fixedWidth }}>
        {showsPlaceholders
          ? [1, 2, 3, 4].map(key => <PlaceholderCard key={key} fixedWidth={fixedWidth} />)
          : collections.map((collection, objectIndex) => (
              <CollectionCardView
                key={collection.id}
                collection={collection}
                qaTag={`collection-card-${objectIndex}`}
                fixedWidth={fixedWidth}
                index={props.index}
                triggerTrackScrollOnMount={tracksOnMount}
                tracking={{
                  objectIndex,
                  cardIndex: cardPositionIndex,
                  cardName: CardNames.LORVANTA_PLUS_LIST,
                  cardType: CardTypes.CAROUSEL,
                }}
              />
            ))}
        {!showsPlaceholders && (
          <LoadMoreCard
            {...props}
            position={collections.length + 1}
            triggerTrackScrollOnMount={tracksOnMount}
          />
        )}
      </CollectionContainer>
      <Separator />
    </View>
  )
})

const chevron = <Icon name="chevron-next" tintColor="primary" />

const PlaceholderCard = ({ fixedWidth }: Props) => (
  <CollectionCard
    config={new Set(fixedWidth ? ['PLACEHOLDER', 'FIXED WIDTH'] : ['PLACEHOLDER'])}
    data={{ image: '', footer: { storyCount: 0, title: 'Lorem Ipsum' } }}
  />
)

function LoadMoreCard({ loadMoreTo, cardPositionIndex, ...props }: Props & { position: number }) {
  const { trackEvent, Track } = useTracking({
    card: CardTypes.CAROUSEL,
    context: { card_position: cardPositionIndex, object_position: props.position },
  })
  const trackClick = () =>
    trackEvent({ name: EventTypes.CLICK_LOAD_MORE, context: { card_name: CardNames.COLLECTION } })
  return (
    <Track>
      <ScrollTracking
        id={String(cardPositionIndex ?? '')}
        index={props.index ?? 0}
        scrollType={EventTypes.SCROLL_VIEW_LOAD_MORE}
        context={{ card_name: CardNames.LORVANTA_PLUS_LIST }}
        itemPositionPercentage={10}
        triggerTrackScrollOnMount={props.triggerTrackScrollOnMount}
      >
        <CollectionCard
          config={loadMoreConfig}
          paths={loadMoreTo ? new Map([['IMAGE', loadMoreTo]]) : undefined}
          handler={trackClick}
        />
      </ScrollTracking>
    </Track>
  )
}

const loadMoreConfig = new Set(['LOADMORE', 'FIXED WIDTH'])

function NoCollections({ loadMoreTo, style }: Props) {
  const { t } = useTranslation()
  return (
    <View paddingX={12} paddingBottom={20} style={style}>
      <Heading variant="red" qaTag="title" rightElement={loadMoreTo ? chevron : undefined}>
        {t('common:lplus', 'lorvantaPLUS')}
      </Heading>
      <NotFoundState />
    </View>
  )
}
