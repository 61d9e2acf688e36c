import { ArtworkStateView, formatDate, View } from '@/uikit'

export function DeletedQuickStoryView({ deletedAt }: { deletedAt: string }) {
  const date = formatDate(deletedAt, 'dd MMM yyyy HH:mm', {
    withTimeZoneSuffix: true,
    withoutDistance: true,
  })
  return (
    <View flex={1} marginX={20} flexJustifyContent="center">
      <ArtworkStateView
        type="not-found-page"
        title="Konten Telah Dihapus"
        description={`Konten ini telah dihapus oleh Tim lorvanta pada ${date}`}
      />
    </View>
  )
}
