import { ArtworkStateView, View } from '@/uikit2'

export default function SecondStates() {
  return (
    <View flexGap={40}>
      <ArtworkStateView type="no-comment" />
      <ArtworkStateView type="error-page" family="serif" />
      <ArtworkStateView type="get-latest-update" />
      <ArtworkStateView type="server-down" size="big" />
    </View>
  )
}
