import type { ReactNode } from 'react'
import type { GestureResponderEvent } from 'react-native'
import { stopEvent } from '../utils/stopEvent'
import { BaseButton } from './BaseButton'
import { LabelLink } from './LabelLink'

export interface ClickableContainerProps {
  to?: string
  onClick?: (event: GestureResponderEvent) => void
  /** Names a region without words, such as a picture. */
  label?: string
  children?: ReactNode
}

/** Makes a whole region open a path or run a handler. With neither it leaves the region alone. */
export function ClickableContainer({ to, onClick, label, children }: ClickableContainerProps) {
  if (to === undefined && !onClick) return children
  const press =
    onClick &&
    ((event: GestureResponderEvent) => {
      stopEvent(event)
      onClick(event)
    })
  const Region = to === undefined ? BaseButton : LabelLink
  return (
    <Region to={to} onClick={press} accessibilityLabel={label} style={fullWidth}>
      {children}
    </Region>
  )
}

const fullWidth = { width: '100%' } as const
