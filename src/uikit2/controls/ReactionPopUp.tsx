import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native'
import { Overlay } from '../primitives/Overlay'
import { Text } from '../primitives/Text'
import { useTheme } from '../primitives/ThemeProvider'
import type { TextSize } from '../primitives/textTables'
import { View } from '../primitives/View'
import { Reaction } from './Reaction'
import type { ReactionEntry, ReactionPick, Reactions } from './reactionTypes'

export interface ReactionPopUpProps {
  reactions: Reactions
  /** The reader's own. */
  reaction?: string | null
  size?: TextSize
  onReact?: (pick: ReactionPick) => void
  onReactionHide?: () => void
  style?: StyleProp<ViewStyle>
}

/** The pill with all reactions to choose from. */
export function ReactionPopUp({
  reactions,
  reaction,
  size = 'regular',
  onReact,
  onReactionHide,
  style,
}: ReactionPopUpProps) {
  return (
    <View
      flexDirection="row"
      position="relative"
      borderRadius={40}
      overflow="visible"
      paddingX={8}
      paddingY={12}
      depth={4}
      backgroundColorScheme="primary"
      style={style}
    >
      {Object.entries(reactions).map(
        ([type, entry], index) =>
          entry && (
            <TouchableOpacity
              key={type}
              accessibilityRole="button"
              aria-selected={type === reaction}
              style={centred}
              onPress={() => {
                onReact?.({ type, count: entry.count || 0 })
                onReactionHide?.()
              }}
            >
              <Item entry={entry} size={size} isFirst={index === 0} isOwn={type === reaction} />
            </TouchableOpacity>
          ),
      )}
    </View>
  )
}

interface ItemProps {
  entry: ReactionEntry
  size: TextSize
  isFirst: boolean
  isOwn: boolean
}

function Item({ entry, size, isFirst, isOwn }: ItemProps) {
  const { scheme } = useTheme()
  return (
    <View
      flexDirection="row"
      position="relative"
      flexGap={4}
      padding={6}
      marginLeft={isFirst ? 0 : 8}
      flexAlignItems="center"
      flexJustifyContent="center"
      borderRadius={40}
    >
      {isOwn && <Overlay opacity={40} backgroundColor={scheme.separator} />}
      <Reaction emoji={entry.emoji} size={size} />
      {entry.count ? <Text colorScheme="primary">{entry.count}</Text> : null}
    </View>
  )
}

const centred = { justifyContent: 'center' } as const
