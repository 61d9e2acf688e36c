import type { StorySimple } from '@/core/data/types'
import { links } from '@/platform/links'
import { settings } from '@/settings'
import { InvariantView } from '@/shell/InvariantView'
import { formatDateTime, Text, View } from '@/uikit'

type DeletedStory = Pick<StorySimple, 'deletionInfo' | 'deletedAt' | 'publisher'>

/** Says who deleted a story, and when. */
export const DeletedStoryView = ({ story }: { story: DeletedStory }) => (
  <View width="100%" paddingBottom={16}>
    <InvariantView type="not-found-page" title="Konten Telah Dihapus">
      <View marginTop={10} paddingX={20}>
        <Text textAlign="center" qaTag="description">
          {describeDeletion(story)}
          {story.deletionInfo?.deleterType === 'INTERNAL_LORVANTA' && <GuidelinesLink />}
        </Text>
      </View>
    </InvariantView>
  </View>
)

export function describeDeletion({ deletionInfo, deletedAt, publisher }: DeletedStory) {
  const date = formatDateTime(deletedAt)
  switch (deletionInfo?.deleterType) {
    case 'AUTHOR':
      return `Konten ini telah dihapus oleh Penulis (${deletionInfo.deletedBy?.name ?? ''}) atas keinginan sendiri pada ${date}`
    case 'PUBLISHER_WRITER':
      return `Konten ini telah dihapus oleh Tim Editor ${publisher?.name ?? '-'} pada ${date}`
    case 'INTERNAL_LORVANTA':
      return `Konten ini telah dihapus oleh Tim lorvanta pada ${date} karena melanggar `
    default:
      return '-'
  }
}

const GuidelinesLink = () => (
  <Text
    color="blue"
    accessibilityRole="link"
    onPress={() => links.openURL(`${settings.COMPANY_SITE_URL}/panduan-komunitas`)}
  >
    Panduan Komunitas Lorvanta
  </Text>
)
