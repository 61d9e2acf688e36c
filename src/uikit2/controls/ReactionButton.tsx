import { createContext, type ReactNode, useContext, useRef, useState } from 'react'
import { View as NativeView, type StyleProp, type ViewStyle } from 'react-native'
import { moveScreenReaderTo } from '@/platform/screenReader'
import { BlackPortal } from '../primitives/portals'
import type { TextSize } from '../primitives/textTables'
import { View } from '../primitives/View'
import { BaseButton } from './BaseButton'
import { Reaction } from './Reaction'
import { ReactionPopUpOverlay } from './ReactionPopUpOverlay'
import { reactionPortal } from './ReactionProvider'
import type { ReactionPick, Reactions } from './reactionTypes'

interface ReactionButtonState {
  reaction?: string | null
  reactions: Reactions
  size: TextSize
}

const ReactionButtonContext = createContext<ReactionButtonState>({ reactions: {}, size: 'regular' })

export interface ReactionButtonProps {
  /** The reader's own reaction. */
  reaction?: string | null
  reactions: Reactions
  onReact?: (pick: ReactionPick) => void
  /** Called for a tap while `reactions` is empty. If it resolves to true, the picker opens. */
  refetchReactions?: () => Promise<boolean>
  size?: TextSize
  /** Raises the picker further above the button. */
  offset?: number
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Opens a picker above itself, in the layer of the `ReactionProvider` around it. */
export function ReactionButton({
  reaction,
  reactions,
  onReact,
  refetchReactions,
  size = 'regular',
  offset,
  style,
  children,
}: ReactionButtonProps) {
  const [open, setOpen] = useState(false)
  const anchorRef = useRef<NativeView>(null)
  const buttonRef = useRef<NativeView>(null)
  const toggle = async () => {
    const isMissing = refetchReactions && Object.keys(reactions).length === 0
    if (!isMissing || (await refetchReactions())) setOpen(!open)
  }
  return (
    <ReactionButtonContext value={{ reaction, reactions, size }}>
      {open && (
        <BlackPortal name={reactionPortal}>
          <ReactionPopUpOverlay
            anchorRef={anchorRef}
            offset={offset}
            popUpProps={{ reaction, reactions, size, onReact }}
            onReactionHide={() => {
              setOpen(false)
              moveScreenReaderTo(buttonRef.current)
            }}
          />
        </BlackPortal>
      )}
      <NativeView ref={anchorRef} collapsable={false} style={anchorStyle}>
        <BaseButton ref={buttonRef} accessibilityLabel="Beri reaksi" onClick={toggle}>
          <View flexDirection="row" flexAlignItems="center" position="relative" style={style}>
            {children}
          </View>
        </BaseButton>
      </NativeView>
    </ReactionButtonContext>
  )
}

// Without a maximum width, a phone makes the button as wide as its text, even if it then overlaps its neighbours.
const anchorStyle = { maxWidth: '100%' } as const

/** The emoji of the reader's own reaction. Without a reaction, or if its `count` is 0, the placeholder is rendered. */
export function ReactionButtonIcon({
  size,
  placeholder,
}: {
  size?: TextSize
  placeholder?: ReactNode
}) {
  const button = useContext(ReactionButtonContext)
  const entry = button.reaction ? button.reactions[button.reaction] : undefined
  if (!entry?.emoji || !entry.count) return placeholder
  return <Reaction emoji={entry.emoji} size={size ?? button.size} />
}

ReactionButton.Icon = ReactionButtonIcon
