/*
 * Lays out reactions as buttons in a rounded bar, with the same shadow as the bubbles of
 * `ReactionGroup`. A press passes the reaction's name to `onClick`. The component neither
 * remembers the choice nor closes itself, which is left to the parent.
 */
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native'
import { View } from '../../core/primitives/View'
import { useTheme } from '../../core/theme/ThemeProvider'
import { Reaction, type ReactionKind } from './Reaction'
import { reactionShadow } from './reactionShadow'

interface Props {
  /**
   * The names are also the React keys, so none may occur twice.
   */
  reactions: readonly ReactionKind[]
  size?: number
  /**
   * Without it the buttons are still shown, but a press has no effect.
   */
  onClick?: (kind: ReactionKind) => void
  style?: StyleProp<ViewStyle>
}

/** A row of reactions to choose from. */
export function ReactionPopUp({ reactions, size = 28, onClick, style }: Props) {
  const shadow = reactionShadow(useTheme().type)
  return (
    <View
      flexDirection="row"
      backgroundColorScheme="primary"
      borderRadius={30}
      paddingX={16}
      paddingY={4}
      style={[shadow, style]}
    >
      {reactions.map((name, index) => (
        <TouchableOpacity key={name} accessibilityRole="button" onPress={() => onClick?.(name)}>
          <View
            padding={6}
            marginLeft={index > 0 ? 8 : 0}
            flexAlignItems="center"
            flexJustifyContent="center"
          >
            <Reaction name={name} size={size} />
          </View>
        </TouchableOpacity>
      ))}
    </View>
  )
}
