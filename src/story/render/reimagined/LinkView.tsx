import { LabelLink, Text } from '@/uikit2'
import { useTextLook } from '../classic/createStoryText'
import type { LinkLookProps } from '../classic/linkPlugin'

export const LinkView = ({ children, ...link }: LinkLookProps) => (
  <LabelLink {...link}>
    <Text {...useTextLook()} color="cyan60">
      {children}
    </Text>
  </LabelLink>
)
