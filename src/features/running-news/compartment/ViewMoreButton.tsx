import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native'
import { LoadMoreButton } from '@/features/home-classic/home/LoadMoreButton'
import { useTranslation } from '@/shell/texts'
import type { PaletteName } from '@/uikit'

interface Props {
  slug?: string | null
  iconColor: PaletteName
  onOpen?: () => void
}

/** Leads to the thread's own page. */
export function ViewMoreButton({ slug, iconColor, onOpen }: Props) {
  const { t } = useTranslation()
  const navigation = useNavigation<NavigationProp<ParamListBase>>()
  const open = () => {
    if (!slug) return
    onOpen?.()
    navigation.navigate('RunningNewsDetail', { slug })
  }
  return (
    <LoadMoreButton
      hasMore
      label={t('common:view-more', 'Lihat lebih banyak')}
      icon={{ name: 'arrow-right', color: iconColor, position: 'right' }}
      style={{ paddingVertical: 8 }}
      onClick={open}
    />
  )
}
