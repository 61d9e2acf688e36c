import { Button, Text, useTheme, View } from '@/uikit'
import { CollectionShareButton } from './CollectionShareButton'

interface Props {
  pageType: string
  /** The path of the shared page, without the leading "/". The default is the catalogue. */
  slug?: string
  title?: string | null
  id?: string
  menuName?: string
}

/** The share bar at the top of the premium catalogue's pages. */
export function CollectionCatalogButtonShare({ pageType, slug, title, id, menuName }: Props) {
  const { common } = useTheme()
  return (
    <View
      flexDirection="row"
      flexAlignItems="center"
      paddingX={20}
      paddingY={6}
      backgroundColor={common.background.secondary}
    >
      <View flex={1}>
        <Text colorScheme="secondary">Karena semua butuh konten terbaik</Text>
      </View>
      <CollectionShareButton
        slug={slug || 'lorvanta-plus'}
        title={title || 'lorvantaPLUS'}
        trackerData={{ page: pageType }}
        id={id}
        menuName={menuName}
      >
        {openSheet => (
          <Button variant="text" size="small" qaTag="btn-share" onClick={openSheet}>
            <Text color="blue" size="small" fontWeight="bold">
              Bagikan
            </Text>
          </Button>
        )}
      </CollectionShareButton>
    </View>
  )
}
