import { getCommentsPath } from '@/core/records/cardRecords'
import { ArtworkStateView, Button, Heading, View } from '@/uikit2'
import { useStoryViewContext } from './StoryViewContext'

/** How many comments a story has, and the way to them. */
export function StoryCommentSection({ total }: { total: number }) {
  const { story } = useStoryViewContext()
  return (
    <View flexDirection="column" flexGap={20} paddingY={20}>
      <Heading size="medium">{`${total} komentar`}</Heading>
      {total === 0 || !story ? (
        <ArtworkStateView type="no-comment" />
      ) : (
        <Button block variant="glass" to={getCommentsPath(story)}>
          Lihat semua komentar
        </Button>
      )}
    </View>
  )
}
