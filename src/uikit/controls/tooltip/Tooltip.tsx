import { type ReactNode, useEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { BlackPortal } from '../../core/portals/portals'
import type { Box } from './placeBubble'
import { TooltipBubble, type TooltipContentProps } from './TooltipBubble'

export interface TooltipProps extends TooltipContentProps {
  /** The element that the bubble points at. */
  children: ReactNode
  visible?: boolean
}

/** A speech bubble, rendered on top of everything inside the nearest `TooltipProvider`. */
export function Tooltip({ children, visible, ...bubble }: TooltipProps) {
  const anchorRef = useRef<View>(null)
  const [anchor, setAnchor] = useState<Box>()
  const measure = () => {
    anchorRef.current?.measureInWindow((x, y, width, height) =>
      setAnchor({
        x: Math.trunc(x),
        y: Math.trunc(y),
        width: Math.trunc(width),
        height: Math.trunc(height),
      }),
    )
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: the anchor may have moved while the bubble was hidden
  useEffect(measure, [visible])

  return (
    <View
      ref={anchorRef}
      collapsable={false}
      style={{ alignSelf: 'flex-start' }}
      onLayout={measure}
    >
      {children}
      {visible && anchor && (
        <BlackPortal name="tooltip">
          <TooltipBubble {...bubble} anchor={anchor} />
        </BlackPortal>
      )}
    </View>
  )
}
