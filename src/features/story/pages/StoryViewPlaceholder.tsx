import { Text } from '@/uikit'

/** The skeleton of a story's text. */
export const StoryViewPlaceholder = () => (
  <Text placeholder style={{ lineHeight: 24 }}>
    {paragraph}
  </Text>
)

const phrase = 'lorem ipsum dolor sit amet,'
const paragraph = `L${Array(12).fill(phrase).join(' ').slice(1)}`
