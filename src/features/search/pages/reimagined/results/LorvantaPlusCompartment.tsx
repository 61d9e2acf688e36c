import type { CollectionSimple } from '@/core/data/types'
import { LorvantaPlusCardView } from '@/features/premium/reimagined/LorvantaPlusCardView'
import { LrvplusCardViewConfig } from '@/features/premium/reimagined/LrvplusCardViewConfig'
import { GridCompartment } from './GridCompartment'

interface Props {
  collections: readonly CollectionSimple[]
  headerTitle?: string
}

export const LorvantaPlusCompartment = ({ collections, headerTitle }: Props) => (
  <GridCompartment
    headerTitle={headerTitle}
    items={collections}
    renderItem={collection => <LorvantaPlusCardView collection={collection} configs={withTitle} />}
  />
)

const withTitle = new Set([LrvplusCardViewConfig.SHOW_TITLE])
