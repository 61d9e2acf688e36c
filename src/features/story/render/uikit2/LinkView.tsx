import { LabelLink, Text } from '@/uikit2'
import { useTextFormat } from '../uikit/createStoryText'
import type { LinkComponentProps } from '../uikit/linkPlugin'

export const LinkView = ({ children, ...link }: LinkComponentProps) => (
  <LabelLink {...link}>
    <Text {...useTextFormat()} color="cyan60">
      {children}
    </Text>
  </LabelLink>
)
