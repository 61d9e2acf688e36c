import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { useTheme } from '../../core/theme/ThemeProvider'
import { useUikit } from '../../core/UikitContext'
import { Thumbnail } from '../../media/Thumbnail'

interface Props {
  title: string
  description: string
  /** `image` is empty in a step without a picture. */
  steps: readonly { name: string; description: string; image?: string }[]
  isSmallSize?: boolean
}

/** Instructions in numbered steps. */
export function HowTo({ title, description, steps, isSmallSize }: Props) {
  const { toCDN } = useUikit()
  const { common } = useTheme()
  const size = isSmallSize ? 'regular' : 'extra-large'
  return (
    <View
      bordered
      backgroundColor={common.background.primary}
      paddingX={isSmallSize ? 10 : 24}
      paddingY={isSmallSize ? 16 : 32}
      style={{ rowGap: 20 }}
    >
      <Text size={isSmallSize ? 'extra-large' : 'display-small'} fontWeight="bold" family="serif">
        {title}
      </Text>
      <Text size={size} family="serif">
        {description}
      </Text>
      {steps.map((step, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: steps have no id
        <View key={index} style={{ rowGap: 8 }}>
          <Text size={size} fontWeight="bold" family="serif">
            {`${index + 1}. ${step.name}`}
          </Text>
          {step.image ? (
            // The negative margin is at least as wide as the card's padding, so that the picture fills the card's
            // width. The card clips what is outside.
            <View marginX={-24}>
              <Thumbnail
                variant="wide"
                size="default"
                src={toCDN(step.image, 'good', 640, [16, 9])}
              />
            </View>
          ) : null}
          <Text size={size} family="serif">
            {step.description}
          </Text>
        </View>
      ))}
    </View>
  )
}
