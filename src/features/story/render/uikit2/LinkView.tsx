import { LabelLink, Text } from '@/uikit2'
import { useTextLook } from '../uikit/createStoryText'
import type { LinkLookProps } from '../uikit/linkPlugin'

export const LinkView = ({ children, ...link }: LinkLookProps) => (
  <LabelLink {...link}>
    <Text {...useTextLook()} color="cyan60">
      {children}
    </Text>
  </LabelLink>
)
