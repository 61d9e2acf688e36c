import type { Ref } from 'react'
import {
  type View as NativeView,
  type StyleProp,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native'
import { useWindowSize } from '@/platform/window'
import { Overlay } from '../primitives/Overlay'
import { Text } from '../primitives/Text'
import { useTheme } from '../primitives/ThemeProvider'
import type { TextSize } from '../primitives/textTables'
import { View } from '../primitives/View'
import { Reaction } from './Reaction'
import type { ReactionEntry, ReactionPick, Reactions } from './reactionTypes'

export interface ReactionPopUpProps {
  reactions: Reactions
  /** The reader's own reaction. */
  reaction?: string | null
  size?: TextSize
  onReact?: (pick: ReactionPick) => void
  onReactionHide?: () => void
  firstItemRef?: Ref<NativeView>
  style?: StyleProp<ViewStyle>
}

/** The row of all reactions to choose from. */
export function ReactionPopUp({
  reactions,
  reaction,
  size = 'regular',
  onReact,
  onReactionHide,
  firstItemRef,
  style,
}: ReactionPopUpProps) {
  const { scheme } = useTheme()
  const firstType = Object.keys(reactions).find(type => reactions[type])
  const isNarrow = useWindowSize().width < 400
  return (
    <View
      flexDirection="row"
      flexWrap="wrap"
      flexJustifyContent="center"
      flexGap={isNarrow ? 0 : 8}
      position="relative"
      borderRadius={40}
      borderWidth={1}
      borderColor={scheme.separator}
      overflow="visible"
      paddingX={8}
      paddingY={12}
      depth={4}
      backgroundColorScheme="primary"
      style={style}
    >
      {Object.entries(reactions).map(
        ([type, entry]) =>
          entry && (
            <TouchableOpacity
              key={type}
              ref={type === firstType ? firstItemRef : undefined}
              accessibilityRole="button"
              aria-selected={type === reaction}
              style={centred}
              onPress={() => {
                onReact?.({ type, count: entry.count || 0 })
                onReactionHide?.()
              }}
            >
              <Item entry={entry} size={size} isNarrow={isNarrow} isOwn={type === reaction} />
            </TouchableOpacity>
          ),
      )}
    </View>
  )
}

interface ItemProps {
  entry: ReactionEntry
  size: TextSize
  isNarrow: boolean
  isOwn: boolean
}

function Item({ entry, size, isNarrow, isOwn }: ItemProps) {
  const { scheme } = useTheme()
  return (
    <View
      flexDirection="row"
      position="relative"
      flexGap={4}
      paddingX={isNarrow ? 4 : 6}
      paddingY={6}
      flexAlignItems="center"
      flexJustifyContent="center"
      borderRadius={40}
    >
      {isOwn && <Overlay opacity={40} backgroundColor={scheme.separator} />}
      <Reaction emoji={entry.emoji} size={size} />
      {entry.count ? (
        <Text colorScheme="primary" size={isNarrow ? 'small' : 'regular'}>
          {entry.count}
        </Text>
      ) : null}
    </View>
  )
}

const centred = { justifyContent: 'center' } as const
