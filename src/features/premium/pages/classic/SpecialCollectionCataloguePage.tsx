import { useRouteParams } from '@/navigation/routes'
import { MenuNames, PageTypes } from '@/tracking/constants'
import { Track } from '@/tracking/layer'
import { CollectionCatalogButtonShare } from '../../classic/CollectionCatalogButtonShare'
import { SELECTION, useCollections } from '../lists/premiumLists'
import { CollectionGrid } from './CollectionGrid'

const page = PageTypes.COLLECTION_COMPARTMENT

/** The page of the editors' selection, or of the paid collections. */
export default function SpecialCollectionCataloguePage() {
  const { 0: slug = SELECTION.slug } = useRouteParams<'SpecialCollection'>()
  const isSelection = slug === SELECTION.slug
  const menuName = isSelection ? MenuNames.SELECTED : MenuNames.PAID
  const list = useCollections({ type: isSelection ? 'PREMIUM' : 'PAID' })
  return (
    <Track part={{ page, context: { menu_name: menuName } }} dispatchOnMount>
      <CollectionGrid
        list={list}
        shareBar={
          <CollectionCatalogButtonShare
            slug="lorvanta-plus/kategori/pilihan"
            title="konten pilihan"
            pageType={page}
            menuName={menuName}
          />
        }
      />
    </Track>
  )
}
