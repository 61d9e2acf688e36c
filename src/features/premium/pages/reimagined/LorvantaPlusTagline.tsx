import { Text, View } from '@/uikit2'

export const LorvantaPlusTagline = () => (
  <View padding={20}>
    <Text family="serif" textAlign="center">
      Konten eksklusif dari kreator pilihan lorvanta
    </Text>
  </View>
)
