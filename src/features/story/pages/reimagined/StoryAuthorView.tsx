import type { QuickStory } from '@/core/data/types'
import type { LoadedStory } from '@/core/records/useStoryHandler'
import { composeAuthor } from '@/features/home/reimagined/cards/composeAuthor'
import { DateFormat, TimeFormat } from '@/shell/sharedUtils'
import { formatDate } from '@/uikit'
import { AvatarHeader, LabelLink, Text, View } from '@/uikit2'
import { useStoryViewContext } from '../StoryViewContext'

type Value = LoadedStory | QuickStory

/** The author and date of a story. For a user's story (`isUGC`) also the description from the author's profile. */
export function StoryAuthorView({ value }: { value: Value }) {
  const { isUGC } = useStoryViewContext()
  const { imageUrl, name, isVerified, to, description } = composeAuthor(value)
  const isReader = isUGC && !value.publisher
  const date = composeDate(value)
  return (
    <View flexDirection="column" flexGap={12}>
      <LabelLink to={to}>
        <AvatarHeader
          size="medium"
          avatar={{ imageUrl }}
          content={{
            title: name,
            iconName: isVerified ? 'check-fill' : undefined,
            description: isReader ? description : date,
          }}
        />
      </LabelLink>
      {isReader && <Text size="small">{date}</Text>}
    </View>
  )
}

function composeDate(value: Value) {
  const date = formatDate(value.createdAt, `${DateFormat.dMMMMyyyy} ${TimeFormat.HHmm}`, {
    withoutDistance: true,
    withTimeZoneSuffix: true,
  })
  if (value.__typename !== 'Story' || value.readTimeInMinutes === null) return date
  // No-break spaces, or the last word would often stand alone on a second line.
  return `${date} · waktu\u00a0baca\u00a0${value.readTimeInMinutes}\u00a0menit`
}
