import { t } from '@/shell/texts'
import { Text, View } from '@/uikit'

export const Tagline = () => (
  <View marginTop={20} paddingX={16}>
    <Text size="small" colorScheme="secondary" textAlign="center">
      {t('collection:feature-description', 'Konten eksklusif dari kreator pilihan lorvanta')}
    </Text>
  </View>
)
