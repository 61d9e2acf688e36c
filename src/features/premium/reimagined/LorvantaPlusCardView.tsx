import type { CollectionSimple } from '@/core/data/types'
import { SkeletonReporter } from '@/uikit'
import { LrvplusRegularCard, View } from '@/uikit2'
import { LrvplusCardViewConfig } from './LrvplusCardViewConfig'

interface Props {
  /** Undefined for a skeleton. */
  collection?: Pick<CollectionSimple, 'title' | 'slug' | 'isPinned' | 'coverMedia'>
  configs?: ReadonlySet<LrvplusCardViewConfig>
}

/** The card of a premium collection in a list. */
export function LorvantaPlusCardView({ collection, configs }: Props) {
  if (!collection || configs?.has(LrvplusCardViewConfig.PLACEHOLDER)) {
    return (
      <View width="100%" backgroundColorScheme="placeholder" style={{ aspectRatio: 5 / 7 }}>
        <SkeletonReporter />
      </View>
    )
  }
  const { title, slug, isPinned, coverMedia } = collection
  return (
    <LrvplusRegularCard
      imageUrl={coverMedia?.externalURL ?? ''}
      to={`/lorvanta-plus/${slug}`}
      label={title}
      title={configs?.has(LrvplusCardViewConfig.SHOW_TITLE) ? title : undefined}
      configs={isPinned ? pinned : undefined}
    />
  )
}

const pinned = new Set(['PINNED'] as const)
