import { type ComponentProps, createContext, use } from 'react'
import { Text } from '@/uikit2'

type Look = Pick<ComponentProps<typeof Text>, 'size' | 'fontWeight' | 'family' | 'italic'>

const TextLookContext = createContext<Look>({ size: 'large', family: 'serif' })

/** How the text around a link looks. The kit's texts don't take that over by themselves. */
export const useTextLook = () => use(TextLookContext)

/** A text of the story's body. */
export function StoryText({
  size = 'large',
  family = 'serif',
  fontWeight,
  ...props
}: ComponentProps<typeof Text>) {
  const look = { size, family, fontWeight }
  return (
    <TextLookContext value={look}>
      <Text {...look} {...props} />
    </TextLookContext>
  )
}
