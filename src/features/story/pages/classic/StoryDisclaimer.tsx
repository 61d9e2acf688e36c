import type { LoadedStory } from '@/core/records/useStoryHandler'
import { useTranslation } from '@/shell/texts'
import { Text, View } from '@/uikit'

/** The notice that a story by a user of the platform isn't the newsroom's opinion. */
export function StoryDisclaimer({ story }: { story: Pick<LoadedStory, 'author' | 'isCleanView'> }) {
  const { t } = useTranslation()
  return (
    <View backgroundColorScheme="highlighted" borderRadius={6} padding={12}>
      <Text
        size="micro"
        fontWeight="medium"
        family="serif"
        italic
        textAlign={story.isCleanView ? 'center' : undefined}
      >
        {t('story:story-disclaimer-2', {
          defaultValue: 'Tulisan dari {{author}} tidak mewakili pandangan dari redaksi lorvanta',
          author: story.author?.name,
        })}
      </Text>
    </View>
  )
}
