import { Text, View } from '@/uikit'

/** The badges of stories that the newsroom didn't write. */
const badgeConfigMap = {
  UGC: { backgroundColor: 'redLightest', textColor: 'redDarkest', text: 'Konten dari Pengguna' },
  'MEDIA PARTNER': {
    backgroundColor: 'orangeLightest',
    textColor: 'orangeDarkest',
    text: 'Konten Media Partner',
  },
} as const

export function StoryAuthorBadge({ label }: { label: keyof typeof badgeConfigMap }) {
  const { backgroundColor, textColor, text } = badgeConfigMap[label]
  return (
    <View backgroundColor={backgroundColor} borderRadius={4} paddingX={8} paddingY={4}>
      <Text size="micro" fontWeight="medium" color={textColor}>
        {text}
      </Text>
    </View>
  )
}
