import { useRouteParams } from '@/navigation/routes'
import { Text, View } from '@/uikit2'

/** Stands where the default interface has no player for a single video yet. */
export function VideoPlaceholderPage() {
  const { author, id } = useRouteParams<'DetailVideoStory'>()
  return (
    <View
      width="100%"
      height="100%"
      flexAlignItems="center"
      flexJustifyContent="center"
      backgroundColorScheme="primary"
    >
      <Text>Detail Video Story Page</Text>
      <Text>{`author ${author}, id ${id}`}</Text>
      <Text>Swipe from top to close</Text>
    </View>
  )
}
