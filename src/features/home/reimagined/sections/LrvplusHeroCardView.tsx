import type { CollectionSimple } from '@/core/data/types'
import { useFollowHandler } from '@/features/sharing/reimagined/useFollowHandler'
import { BaseButton, LrvplusHeroCard } from '@/uikit2'
import type { SectionTrackingData } from '../trackingData'
import { LrvplusHeroCardConfig } from './LrvplusHeroCardConfig'

interface Props {
  collection: Pick<CollectionSimple, 'id' | 'title' | 'slug' | 'description' | 'coverMedia'>
  config?: ReadonlySet<LrvplusHeroCardConfig>
  /** The height of a space above the content, for example if a header covers the top of the card. */
  contentOffset?: number
  index?: number
  trackingData?: SectionTrackingData
}

/** The large card of a premium collection. */
export function LrvplusHeroCardView({ collection, config, contentOffset }: Props) {
  const { id, title, slug, description, coverMedia } = collection
  const { isFollowed, toogleFollow, loading } = useFollowHandler({
    id,
    type: 'COLLECTION',
    appearance: {
      follow: { message: 'Notifikasi koleksi ini berhasil diaktifkan', alertVariant: 'other' },
      unfollow: { message: 'Notifikasi koleksi ini dinonaktifkan', alertVariant: 'other' },
    },
  })
  const subscribeButton = {
    isSubscribe: isFollowed,
    onClick: toogleFollow,
    disabled: loading,
    isLoading: loading,
  }
  const has = (flag: LrvplusHeroCardConfig) => config?.has(flag) ?? false
  const card = (
    <LrvplusHeroCard
      title={title}
      imageUrl={coverMedia?.externalURL}
      description={has(LrvplusHeroCardConfig.SHOW_DESCRIPTION) ? description : undefined}
      subscribeButton={
        has(LrvplusHeroCardConfig.SHOW_SUBSCRIBE_BUTTON) ? subscribeButton : undefined
      }
      contentOffset={contentOffset}
    />
  )
  if (has(LrvplusHeroCardConfig.NOT_PRESSABLE)) return card
  return <BaseButton to={`/lorvanta-plus/${slug}`}>{card}</BaseButton>
}
