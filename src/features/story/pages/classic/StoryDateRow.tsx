import type { LoadedStory } from '@/core/records/useStoryHandler'
import { useTranslation } from '@/shell/texts'
import { Text, View } from '@/uikit'
import { StoryHelperV2 } from '../StoryHelperV2'

/** When a story came out, and how long reading it takes. */
export function StoryDateRow({ story }: { story: LoadedStory }) {
  const { t } = useTranslation()
  const minutes = story.readTimeInMinutes
  const textProps = { size: 'micro', colorScheme: 'secondary' } as const
  return (
    <View flexDirection="row" flexWrap="wrap">
      <Text {...textProps} qaTag="story-date">
        {StoryHelperV2.getStoryDate(story, 'PUBLISH')}
      </Text>
      {Boolean(minutes) && (
        <>
          <Text {...textProps}>{' · '}</Text>
          <Text {...textProps} qaTag="reading-time">
            {t('story:reading-time-in-minutes', {
              defaultValue: 'waktu baca {{minutes}} menit',
              minutes,
            })}
          </Text>
        </>
      )}
    </View>
  )
}
