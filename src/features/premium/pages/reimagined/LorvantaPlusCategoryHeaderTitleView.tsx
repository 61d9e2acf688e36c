import { useRouteParams } from '@/navigation/routes'
import { Text, View } from '@/uikit2'
import { useCategoryTopic } from '../../useCategoryTopic'
import { SELECTION } from '../lists/premiumLists'

export function LorvantaPlusCategoryHeaderTitleView() {
  const { slug } = useRouteParams<'LorvantaPlusCategory'>()
  const isSelection = slug === SELECTION.slug
  const { topic, loading } = useCategoryTopic(isSelection ? '' : slug)
  const name = isSelection ? SELECTION.name : topic?.name
  return (
    <View flex={1} minHeight={32} flexAlignItems="center" flexJustifyContent="center">
      <Text size="extra-large" fontWeight="bold" numberOfLines={1} placeholder={loading}>
        {loading ? 'Sedang memuat...' : name}
      </Text>
    </View>
  )
}
