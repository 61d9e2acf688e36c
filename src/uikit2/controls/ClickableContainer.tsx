import type { ReactNode } from 'react'
import type { GestureResponderEvent } from 'react-native'
import { stopEvent } from '../utils/stopEvent'
import { BaseButton } from './BaseButton'
import { LabelLink } from './LabelLink'

export interface ClickableContainerProps {
  to?: string
  onClick?: (event: GestureResponderEvent) => void
  /** The accessibility label for children without text, such as a picture. */
  label?: string
  children?: ReactNode
}

/** Makes all its content a link or a button. Without `to` and `onClick` it renders only the children. */
export function ClickableContainer({ to, onClick, label, children }: ClickableContainerProps) {
  if (to === undefined && !onClick) return children
  const press =
    onClick &&
    ((event: GestureResponderEvent) => {
      stopEvent(event)
      onClick(event)
    })
  const Touchable = to === undefined ? BaseButton : LabelLink
  return (
    <Touchable to={to} onClick={press} accessibilityLabel={label} style={fullWidth}>
      {children}
    </Touchable>
  )
}

const fullWidth = { width: '100%' } as const
