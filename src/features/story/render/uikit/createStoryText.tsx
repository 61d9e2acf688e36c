import { type ComponentType, createContext, use } from 'react'
import type { TextProps } from 'react-native'
import type { TextSize } from '@/uikit2'

interface TextLook {
  size?: TextSize
  family?: 'default' | 'serif'
  fontWeight?: 'regular' | 'medium' | 'bold'
}

/** What a story's text needs, and the texts of both kits can do. */
export interface StoryTextProps extends TextProps, TextLook {
  italic?: boolean
  underline?: boolean
  colorScheme?: 'secondary'
}

const TextLookContext = createContext<TextLook>({ size: 'large', family: 'serif' })

/** How the text around a link looks. The kits' texts don't take that over by themselves. */
export const useTextLook = () => use(TextLookContext)

/** Makes the texts of a story's body from the text of a kit. */
export const createStoryText = (Text: ComponentType<StoryTextProps>) =>
  function StoryText({ size = 'large', family = 'serif', fontWeight, ...props }: StoryTextProps) {
    const look = { size, family, fontWeight }
    return (
      <TextLookContext value={look}>
        <Text {...look} {...props} />
      </TextLookContext>
    )
  }
