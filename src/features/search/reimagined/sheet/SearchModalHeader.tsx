/*
 * Draws the top of the search sheet: a logo beside a title and an invitation to explore. The title
 * depends on whether `useFindCurrentUser` gives a reader.
 */
import { useFindCurrentUser } from '@/features/sharing/useFindCurrentUser'
import { Text, Thumbnail, useUikit, View } from '@/uikit2'

/** The assistant's greeting. */
export function SearchModalHeader() {
  const { getUrl } = useUikit()
  // Without a reader the title is a fixed text, so the header never has to wait for a name.
  const reader = useFindCurrentUser()
  return (
    <View flexDirection="row" flexAlignItems="center" flexJustifyContent="center" flexGap={12}>
      <Thumbnail src={getUrl('assets/logos/va-logo.webp')} width={64} aspectRatio={[1, 1]} />
      <View flexDirection="column" flexShrink={1}>
        <Text size="extra-large" family="serif" fontWeight="bold">
          {reader ? `Hi, ${reader.name}` : 'Virtual Assistance'}
        </Text>
        <Text size="small" colorScheme="secondary">
          Aku virtual asistenmu yang bantu kamu eksplorasi dan baca berita lebih mudah. Yuk, mulai
          telusuri!
        </Text>
      </View>
    </View>
  )
}
