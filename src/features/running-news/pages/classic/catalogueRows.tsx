import { StyleSheet } from 'react-native'
import type { CollectionSimple } from '@/core/data/types'
import { Gradient } from '@/platform/gradient'
import { settings } from '@/settings'
import { getPeriod } from '@/shell/sharedUtils'
import { CardNames, CardTypes, EventTypes } from '@/tracking/constants'
import { type ScrollTrackHistory, ScrollTracking } from '@/tracking/impressions/ScrollTracking'
import { Heading, Image, RunningNewsHeroCard, Text, useUikit, View } from '@/uikit'
import { isPinnedRunningNews } from '../../classic/isRunningNewsLive'
import { RunningNewsCompartment } from '../../classic/RunningNewsCompartment'
import { getThreadTrackingContext } from '../useThread'

export function CatalogueBanner() {
  const { toCDN, getUrl } = useUikit()
  return (
    <View qaTag="container-banner">
      <Image
        background={toCDN(settings.PUBLIC_BREAKING_NEWS_CATALOGUE_BG, 'best', 480, [16, 9])}
        style={{ width: '100%', height: 200 }}
        objectFit="cover"
        defaultBackground="black"
      />
      <Gradient colors={shade} style={styles.cover}>
        <Image
          qaTag="Breakingnews-logo"
          background={toCDN(getUrl('assets/logos/breaking-news-v2-white.png'), 'best', 192)}
          width={192}
          height={58}
          objectFit="contain"
        />
        <Text color="white" textAlign="center">
          Informasi penting disajikan secara kronologis
        </Text>
      </Gradient>
    </View>
  )
}

const shade = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.7)']

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 20,
  },
})

interface RowProps {
  collection: CollectionSimple
  /** The index in the list. */
  index?: number
  flashListItemType?: string
}

export const PinnedThread = ({
  collection,
  index = 0,
  hasOthers,
}: RowProps & { hasOthers: boolean }) => (
  <View>
    <RunningNewsCompartment
      position="CATALOGUE"
      slug={collection.slug}
      index={index}
      cardPositionIndex={1}
      followButtonPosition="TOP"
    />
    {hasOthers && <CatalogueHeading title="Breaking News Lainnya" />}
  </View>
)

const CatalogueHeading = ({ title }: { title: string }) => (
  <View paddingX={20} paddingTop={12}>
    <Heading variant="red">{title}</Heading>
  </View>
)

interface CardProps extends RowProps {
  isFirstItemPinnedRunningNews: boolean
  scrollTrackHistory: ScrollTrackHistory
}

export function RunningNewsCatalogueCard({ collection, index = 0, ...props }: CardProps) {
  const { id, slug, title, description, coverMedia } = collection
  const { firstStoryAddedAt: from, lastStoryAddedAt: to } = collection
  const followsPinned = props.isFirstItemPinnedRunningNews
  return (
    <ScrollTracking
      id={`${id}running_news_collection`}
      index={index}
      scrollType={EventTypes.SCROLL_VIEW_BREAKING_NEWS}
      card={CardTypes.CAROUSEL}
      scrollTrackHistory={props.scrollTrackHistory}
      context={{
        card_position: followsPinned ? 2 : 1,
        object_position: followsPinned ? index : index + 1,
        card_name: CardNames.BREAKING_NEWS_LIST,
        pin_collection: getThreadTrackingContext(collection).pin_collection,
        additional_info: id,
      }}
    >
      {index === 0 && <CatalogueHeading title="Breaking News Sebelumnya" />}
      <View {...cardFrame}>
        <RunningNewsHeroCard
          path={slug ? `/breakingnews/${slug}` : ''}
          title={title ?? ''}
          summary={description ?? ''}
          image={{ src: coverMedia?.externalURL ?? '', width: 0, height: 0 }}
          configs={isPinnedRunningNews(collection) ? pinned : undefined}
          period={from && to ? getPeriod(from, to) : undefined}
        />
      </View>
    </ScrollTracking>
  )
}

export const CataloguePlaceholder = () => (
  <View {...cardFrame}>
    <RunningNewsHeroCard title="Placeholder" summary="Placeholder" configs={loading} />
  </View>
)

const cardFrame = { marginX: 20, marginY: 10, borderRadius: 8 }
const pinned = new Set(['PINNED'])
const loading = new Set(['PLACEHOLDER'])
