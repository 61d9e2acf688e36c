import { type ComponentType, createContext, use } from 'react'
import type { TextProps } from 'react-native'
import type { TextSize } from '@/uikit2'

interface TextFormat {
  size?: TextSize
  family?: 'default' | 'serif'
  fontWeight?: 'regular' | 'medium' | 'bold'
}

/** The props that the `Text` components of both kits support. */
export interface StoryTextProps extends TextProps, TextFormat {
  italic?: boolean
  underline?: boolean
  colorScheme?: 'secondary'
}

const TextFormatContext = createContext<TextFormat>({ size: 'large', family: 'serif' })

/** The size, font and weight of the text around a link. The kits' `Text` components don't inherit them. */
export const useTextFormat = () => use(TextFormatContext)

/** Creates the text component for a story's body from the `Text` component of a kit. */
export const createStoryText = (Text: ComponentType<StoryTextProps>) =>
  function StoryText({ size = 'large', family = 'serif', fontWeight, ...props }: StoryTextProps) {
    const textFormat = { size, family, fontWeight }
    return (
      <TextFormatContext value={textFormat}>
        <Text {...textFormat} {...props} />
      </TextFormatContext>
    )
  }
