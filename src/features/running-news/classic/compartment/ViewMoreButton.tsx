import { useNavigation } from '@react-navigation/native'
import { LoadMoreButton } from '@/shell/LoadMoreButton'
import { useTranslation } from '@/shell/texts'

interface Props {
  slug?: string | null
  /** For a button on the compartment's dark blue background instead of the box with the entries. */
  isOnDark?: boolean
  onOpen?: () => void
}

/** A button that opens the thread's own page. */
export function ViewMoreButton({ slug, isOnDark, onOpen }: Props) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const open = () => {
    if (!slug) return
    onOpen?.()
    navigation.navigate('RunningNewsDetail', { slug })
  }
  return (
    <LoadMoreButton
      hasMore
      label={t('common:view-more', 'Lihat lebih banyak')}
      labelColor={isOnDark ? 'blueLight' : undefined}
      icon={{ name: 'arrow-right', color: isOnDark ? 'blueLight' : 'blue', position: 'right' }}
      style={{ paddingVertical: 8 }}
      onClick={open}
    />
  )
}
