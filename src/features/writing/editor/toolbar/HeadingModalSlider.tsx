import { Pressable } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Icon, ModalSlider, Text, View } from '@/uikit'
import { postMessage } from '../bridge/postMessage'
import { ToolbarActions } from '../rules/configsToolbar'

interface Props {
  isVisible: boolean
  activeVariant?: string | null
  onClose: () => void
}

const entries = [
  { title: 'Title', action: ToolbarActions.HEADING_LARGE },
  { title: 'Subtitle', action: ToolbarActions.HEADING_MEDIUM },
  { title: 'Minor Subtitle', action: ToolbarActions.HEADING_MINOR },
  { title: 'Paragraph', action: ToolbarActions.PARAGRAPH },
] as const

export function HeadingModalSlider({ isVisible, activeVariant, onClose }: Props) {
  const { bottom } = useSafeAreaInsets()
  // Unmount the sheet at once: it would keep the focus during its closing animation.
  if (!isVisible) return null
  return (
    <ModalSlider
      isVisible
      avoidKeyboard
      height="auto"
      onSwipeComplete={onClose}
      onBackdropPress={onClose}
    >
      <View paddingBottom={12 + bottom}>
        {entries.map(({ title, action }) => {
          const isActive = action === activeVariant
          // The title is always the first block, so no other block can be changed into a title.
          const isTitle = action === ToolbarActions.HEADING_LARGE
          const choose = () => {
            onClose()
            // `setTimeout`, because the closing sheet first returns the focus to its button. Only then can the editor
            // page take the focus.
            if (!isTitle) setTimeout(() => postMessage({ type: 'toolbar_action', action }))
          }
          return (
            <Pressable
              key={action}
              role="button"
              aria-label={title}
              aria-selected={isActive}
              disabled={isTitle}
              onPress={choose}
              style={[row, isTitle && { opacity: 0.3 }]}
            >
              <Text
                fontWeight={isActive ? 'bold' : 'regular'}
                color={isActive ? 'cyan' : undefined}
              >
                {title}
              </Text>
              {isActive && <Icon name="check" tintColor="cyan" />}
            </Pressable>
          )
        })}
      </View>
    </ModalSlider>
  )
}

const row = {
  height: 52,
  paddingHorizontal: 8,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
} as const
