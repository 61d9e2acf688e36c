import type { SimpleTopic } from '@/core/data/types'
import { TouchMargin } from '@/uikit'
import { LabelLink, Text, useTheme, View } from '@/uikit2'

/** Links to the pages of a story's topics, separated by lines. */
export function StoryTopicSection({ topics }: { topics: readonly SimpleTopic[] }) {
  const { scheme } = useTheme()
  return (
    <View flexDirection="row" flexWrap="wrap" flexGap={16}>
      {topics.flatMap(({ id, slug, name }, index) => [
        index > 0 && <View key={`before ${id}`} width={1} backgroundColor={scheme.border} />,
        <LabelLink key={id} to={`/topic/${slug}`} style={{ maxWidth: '100%' }}>
          <TouchMargin x={8} y={10} />
          <Text fontWeight="bold" family="serif" underline color={scheme.textSecondary}>
            {name}
          </Text>
        </LabelLink>,
      ])}
    </View>
  )
}
