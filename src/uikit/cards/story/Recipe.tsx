import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { useTheme } from '../../core/theme/ThemeProvider'
import { useUikit } from '../../core/UikitContext'
import { Thumbnail } from '../../media/Thumbnail'

interface Props {
  name: string
  image: string
  description: string
  ingredients: readonly string[]
  instructions: readonly { step: number; instruction: string }[]
}

export function Recipe({ name, image, description, ingredients, instructions }: Props) {
  const { toCDN } = useUikit()
  const { story } = useTheme()
  return (
    <View
      qaTag="label-recipe-wrapper"
      bordered
      borderColor="gray40"
      backgroundColor={story.recipe.background}
    >
      <Thumbnail variant="wide" src={toCDN(image, 'good', 640, [16, 9])} />
      <View marginX={10} marginY={16}>
        <View marginBottom={16}>
          <Text size="extra-large" fontWeight="bold" family="serif">
            {name}
          </Text>
        </View>
        <View marginBottom={16}>
          <Text family="serif">{description}</Text>
        </View>
        <Section title="Bahan-bahan" entries={ingredients} />
        <Section
          title="Langkah-langkah"
          entries={instructions.map(({ instruction }) => instruction)}
          isNumbered
        />
      </View>
    </View>
  )
}

interface SectionProps {
  title: string
  entries: readonly string[]
  isNumbered?: boolean
}

function Section({ title, entries, isNumbered }: SectionProps) {
  return (
    <View marginBottom={16}>
      <View marginBottom={16}>
        <Text fontWeight="bold" family="serif">
          {title}
        </Text>
      </View>
      {entries.map((entry, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: entries have no id
        <View key={index} flexDirection="row" paddingLeft={10} marginBottom={4}>
          <Text family="serif">{`${isNumbered ? `${index + 1}.` : '•'}\u00A0`}</Text>
          <View flex={1}>
            <Text family="serif">{entry}</Text>
          </View>
        </View>
      ))}
    </View>
  )
}
