import { Text, View } from '@/uikit2'

/** Stands where a page isn't built yet and names it, so that every way to it can be walked. */
export const UnbuiltPage = ({ title }: { title: string }) => (
  <View
    flex={1}
    flexAlignItems="center"
    flexJustifyContent="center"
    flexGap={8}
    padding={24}
    backgroundColorScheme="primary"
  >
    <Text size="extra-large" fontWeight="bold" textAlign="center">
      {title}
    </Text>
    <Text colorScheme="secondary" textAlign="center">
      Halaman ini sedang disiapkan.
    </Text>
  </View>
)
