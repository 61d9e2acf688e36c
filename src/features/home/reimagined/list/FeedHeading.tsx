import { Heading, View } from '@/uikit2'

export const FeedHeading = ({ children }: { children: string }) => (
  <View padding={20}>
    <Heading size="large">{children}</Heading>
  </View>
)
