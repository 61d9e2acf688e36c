/*
 * Draws a row of emoji in round bubbles, each of which partly covers the one before, and places
 * the children beside or below the row. The shadow comes from `reactionShadow` and depends on the
 * theme.
 */
import type { ReactNode } from 'react'
import { View as NativeView, type StyleProp, type ViewStyle } from 'react-native'
import { View } from '../../core/primitives/View'
import { useTheme } from '../../core/theme/ThemeProvider'
import { Reaction, type ReactionKind } from './Reaction'
import { reactionShadow } from './reactionShadow'

interface Props {
  /**
   * The names are also the React keys, so none may occur twice.
   */
  reactions: readonly ReactionKind[]
  /**
   * The font size of the emoji. The overlap is a quarter of it and grows along.
   */
  size?: number
  /** "top" is above the children. Otherwise the reactions are to the left of them, and "left" also centres both. */
  reactionsPosition?: 'top' | 'left'
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Overlapping reactions beside a count or label. */
export function ReactionGroup({ reactions, size = 16, reactionsPosition, style, children }: Props) {
  const shadow = reactionShadow(useTheme().type)
  // For the first bubble `index && …` is 0, so it has no margin. With a size of 16 the others get
  // -4, and the rising `zIndex` of 2, 3, 4 puts each one above its predecessor.
  return (
    <View
      flexDirection={reactionsPosition === 'top' ? 'column' : 'row'}
      flexAlignItems="center"
      flexJustifyContent={reactionsPosition === 'left' ? 'center' : undefined}
      style={style}
    >
      <View flexDirection="row">
        {reactions.map((name, index) => (
          <NativeView
            key={name}
            style={[styles.bubble, shadow, { marginLeft: index && -size / 4, zIndex: index + 2 }]}
          >
            <View
              backgroundColorScheme="primary"
              borderRadius={35}
              padding={2}
              flexAlignItems="center"
              flexJustifyContent="center"
            >
              <Reaction name={name} size={size} />
            </View>
          </NativeView>
        ))}
      </View>
      {children}
    </View>
  )
}

/**
 * The same radius as the box inside, so that the shadow follows its shape.
 */
const styles = { bubble: { borderRadius: 35 } } as const
