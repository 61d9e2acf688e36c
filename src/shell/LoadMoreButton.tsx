import { memo } from 'react'
import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native'
import { Button, type PaletteName, Separator, Text, useTheme, View } from '@/uikit'
import { t } from './texts'

interface Props {
  /** If this is false or undefined, a message that the list has ended replaces the button. */
  hasMore?: boolean
  hideButton?: boolean
  loading?: boolean
  label?: string
  /** Replaces the theme's link colour, which isn't readable on every background. */
  labelColor?: PaletteName
  icon?: { name?: string; color?: PaletteName; position?: 'left' | 'right' }
  separator?: boolean
  style?: StyleProp<ViewStyle>
  onClick?: () => void
  backgroundColor?: PaletteName
}

/** The end of a list: a button for more rows, a spinner, or a message that there are no more. */
export const LoadMoreButton = memo(function LoadMoreButton(props: Props) {
  const { hasMore, hideButton, loading, label, icon, separator, style, onClick } = props
  const { link } = useTheme().common.component
  const look = hasMore
    ? { icon: icon?.name, iconColor: icon?.color, iconPosition: icon?.position ?? 'right' }
    : ({
        icon: 'check-circle-green',
        iconColor: 'green',
        iconPosition: icon?.position ?? 'left',
      } as const)
  const invitation = hideButton ? '' : label || t('common:see-more', 'Lihat lainnya')

  return (
    <View flexAlignItems="center" padding={2} backgroundColor={props.backgroundColor} style={style}>
      {separator && <Separator marginBottom={8} />}
      {loading ? (
        <View flexAlignItems="center">
          <ActivityIndicator size="small" />
          <Text>{`${t('common:load', 'Memuat')}...`}</Text>
        </View>
      ) : (
        <Button
          size="x-small"
          variant="text"
          {...look}
          disabled={!hasMore}
          style={hasMore ? undefined : readable}
          onClick={onClick}
        >
          <Text
            qaTag="loadmore-content"
            color={hasMore ? (props.labelColor ?? link) : undefined}
            colorScheme="secondary"
            textAlign="center"
          >
            {hasMore ? invitation : t('common:all-has-been-displayed', 'Sudah ditampilkan semua')}
          </Text>
        </Button>
      )}
    </View>
  )
})

/** The message isn't faded like a disabled button, because it must be readable. */
const readable = { filter: 'none' }
