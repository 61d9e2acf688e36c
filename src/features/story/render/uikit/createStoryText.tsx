import { type ComponentType, createContext, use } from 'react'
import type { TextProps } from 'react-native'
import type { TextSize } from '@/uikit2'

interface TextLook {
  size?: TextSize
  family?: 'default' | 'serif'
  fontWeight?: 'regular' | 'medium' | 'bold'
}

/** The props of a story's text that the texts of both kits support. */
export interface StoryTextProps extends TextProps, TextLook {
  italic?: boolean
  underline?: boolean
  colorScheme?: 'secondary'
}

const TextLookContext = createContext<TextLook>({ size: 'large', family: 'serif' })

/** The look of the text around a link. The kits' texts don't inherit it. */
export const useTextLook = () => use(TextLookContext)

/** Creates the text component of a story's body from that of a kit. */
export const createStoryText = (Text: ComponentType<StoryTextProps>) =>
  function StoryText({ size = 'large', family = 'serif', fontWeight, ...props }: StoryTextProps) {
    const look = { size, family, fontWeight }
    return (
      <TextLookContext value={look}>
        <Text {...look} {...props} />
      </TextLookContext>
    )
  }
