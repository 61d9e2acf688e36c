import { ArtworkStateView, Button, Heading, View } from '@/uikit2'

/** The number of a story's comments, and a button that opens them. Without comments a picture replaces the button. */
export function StoryCommentSection({ total, to }: { total: number; to?: string }) {
  return (
    <View flexDirection="column" flexGap={20} paddingY={20}>
      <Heading size="medium">{`${total} komentar`}</Heading>
      {total === 0 || !to ? (
        <ArtworkStateView type="no-comment" />
      ) : (
        <Button block variant="glass" to={to}>
          Lihat semua komentar
        </Button>
      )}
    </View>
  )
}
