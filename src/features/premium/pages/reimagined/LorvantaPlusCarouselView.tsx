import type { CollectionSimple } from '@/core/data/types'
import {
  CommonCompartmentFooter,
  getCompartmentPath,
} from '@/features/home/reimagined/sections/CommonCompartmentFooter'
import { FlatListViewObserver } from '@/tracking/observers/FlatListViewObserver'
import { BaseButton, Heading, Text, View } from '@/uikit2'
import { LorvantaPlusCardView } from '../../reimagined/LorvantaPlusCardView'
import { LrvplusCardViewConfig } from '../../reimagined/LrvplusCardViewConfig'

export enum LorvantaPlusCarouselConfig {
  PLACEHOLDER,
  SHOW_CARD_TITLE,
}

interface Props {
  collections?: readonly CollectionSimple[]
  headerTitle?: string
  /** The category that the heading and the footer open. */
  loadMore?: { title: string; slug: string }
  configs?: ReadonlySet<LorvantaPlusCarouselConfig>
}

export const withTitle = new Set([LrvplusCardViewConfig.SHOW_TITLE])

/** A heading and a horizontal list of premium collections. */
export function LorvantaPlusCarouselView({
  collections = [],
  headerTitle,
  loadMore,
  configs,
}: Props) {
  const isPlaceholder = configs?.has(LorvantaPlusCarouselConfig.PLACEHOLDER)
  const cardConfigs = configs?.has(LorvantaPlusCarouselConfig.SHOW_CARD_TITLE)
    ? withTitle
    : undefined
  return (
    <View>
      <View paddingTop={20} paddingX={20}>
        {isPlaceholder && <Skeleton words="Sedang memuat..." />}
        {headerTitle && (
          <BaseButton to={getCompartmentPath(CATEGORY, loadMore?.slug)}>
            <Heading size="large">{headerTitle}</Heading>
          </BaseButton>
        )}
      </View>
      <FlatListViewObserver<CollectionSimple | undefined>
        // Remounts in a recycled row, so that the list starts at its first card again.
        key={loadMore?.slug}
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{ paddingRight: 20 }}
        cardDistance={CARD_WIDTH}
        data={isPlaceholder ? skeletonCards : collections}
        keyExtractor={(collection, index) => collection?.id ?? String(index)}
        renderItem={({ item }) => (
          <View width={CARD_WIDTH} paddingY={20} paddingLeft={20}>
            <LorvantaPlusCardView collection={item} configs={cardConfigs} />
          </View>
        )}
      />
      {isPlaceholder && (
        <View paddingX={20} paddingBottom={20}>
          <Skeleton words="Sedang memuat data lainnya" />
        </View>
      )}
      {loadMore && <CommonCompartmentFooter type={CATEGORY} {...loadMore} />}
    </View>
  )
}

const CARD_WIDTH = 240

const CATEGORY = 'lorvantaplus-category'

const skeletonCards = Array.from({ length: 5 }, () => undefined)

const Skeleton = ({ words }: { words: string }) => (
  <Text size="display-large" numberOfLines={1} placeholder>
    {words}
  </Text>
)
