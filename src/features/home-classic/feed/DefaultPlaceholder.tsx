import type { ReactElement } from 'react'
import { FlatList } from 'react-native'
import { DefaultNewsCardPlaceholder } from './DefaultNewsCardPlaceholder'

interface Props {
  cardVariant?: string
  headerComponent?: ReactElement
}

const rows = Array.from({ length: 10 }, (_, row) => String(row + 1))

/** A list whose first page is on its way. */
export const DefaultPlaceholder = ({ cardVariant, headerComponent }: Props) => (
  <FlatList
    data={rows}
    keyExtractor={row => row}
    renderItem={() => <DefaultNewsCardPlaceholder cardVariant={cardVariant} />}
    ListHeaderComponent={headerComponent}
    showsVerticalScrollIndicator={false}
  />
)
