import { Separator, View } from '@/uikit'
import { NewsCardView } from './NewsCardView'

export const DefaultNewsCardPlaceholder = ({
  cardVariant = 'REGULAR',
}: {
  cardVariant?: string
}) => (
  <View marginBottom={8}>
    <NewsCardView variant={cardVariant} />
    <View marginX={12}>
      <Separator />
    </View>
  </View>
)
