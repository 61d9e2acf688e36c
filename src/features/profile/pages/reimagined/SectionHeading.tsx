import { Heading, View } from '@/uikit2'

export const SectionHeading = ({ children }: { children: string }) => (
  <View paddingY={16} paddingX={20}>
    <Heading size="medium">{children}</Heading>
  </View>
)
