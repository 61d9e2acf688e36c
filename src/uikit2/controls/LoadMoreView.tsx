import type { ReactNode } from 'react'
import type { GestureResponderEvent } from 'react-native'
import { Icon } from '../primitives/Icon'
import { Text } from '../primitives/Text'
import { useTheme } from '../primitives/ThemeProvider'
import { View } from '../primitives/View'
import { Button } from './Button'
import { Spinner } from './Spinner'

export interface LoadMoreViewProps {
  /**
   * "TIMELINE" is a link to the rest of a section, "NEXT" a button for the next page, "LOADER" is shown while that page
   * loads, and "END" after the last one.
   */
  type?: 'TIMELINE' | 'NEXT' | 'LOADER' | 'END'
  to?: string
  onClick?: (event: GestureResponderEvent) => void
  children?: ReactNode
}

/** The footer of a list or a section. */
export function LoadMoreView({ type, to, onClick, children }: LoadMoreViewProps) {
  switch (type) {
    case 'TIMELINE':
      return (
        <Button
          block
          variant="transparent"
          rightIcon={{ name: 'chevron-right' }}
          to={to}
          onClick={onClick}
          style={atStart}
        >
          {typeof children === 'string' ? (
            <Text numberOfLines={2}>
              Update Lainnya dari <Text fontWeight="bold">{children}</Text>
            </Text>
          ) : (
            children
          )}
        </Button>
      )
    case 'NEXT':
      return (
        <Button block variant="glass" onClick={onClick}>
          <Text size="regular" numberOfLines={2} textAlign="center">
            {children || 'Tampilkan lebih banyak'}
          </Text>
        </Button>
      )
    case 'LOADER':
      return <StatusRow icon={<Spinner />} text="Sedang memuat..." />
    default:
      return <StatusRow icon={<EndIcon />} text="Semua konten sudah ditampilkan" />
  }
}

/** Aligns the text with the texts of the section above. */
const atStart = { alignItems: 'flex-start' } as const

function EndIcon() {
  return <Icon name="thumb-up-line" tintColor={useTheme().common.component.text} />
}

function StatusRow({ icon, text }: { icon: ReactNode; text: string }) {
  return (
    <View
      flexDirection="row"
      flexGap={12}
      paddingX={16}
      paddingY={8}
      flexAlignItems="center"
      flexJustifyContent="center"
    >
      {icon}
      <View flexShrink={1}>
        <Text size="regular" colorScheme="primary">
          {text}
        </Text>
      </View>
    </View>
  )
}
