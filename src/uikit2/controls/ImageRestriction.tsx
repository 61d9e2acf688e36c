import type { ReactNode } from 'react'
import type { GestureResponderEvent } from 'react-native'
import { Icon } from '../primitives/Icon'
import { Text } from '../primitives/Text'
import { View } from '../primitives/View'
import { Button } from './Button'
import { type GradientStop, LinearGradient } from './LinearGradient'

export interface ImageRestrictionProps {
  shouldRestrict?: boolean
  /** Offers the reader to see the picture; the caller then lifts the restriction. */
  onConfirm?: (event: GestureResponderEvent) => void
  children?: ReactNode
}

/** A dark veil with a notice over a picture that may disturb. */
export function ImageRestriction({ shouldRestrict, onConfirm, children }: ImageRestrictionProps) {
  if (!shouldRestrict) return children
  return (
    <View>
      {children}
      <LinearGradient gradient={veil} style={veilStyle}>
        <View padding={12} flexAlignItems="center">
          <Icon name="eye-off" tintColor="white" />
          <View width="100%" marginY={12}>
            <Text color="white" size="small" textAlign="center">
              Foto ini mungkin mengganggumu, apakah tetap ingin melihat?
            </Text>
          </View>
          {onConfirm && (
            <Button variant="white-glass" size="small" onClick={onConfirm}>
              Lihat
            </Button>
          )}
        </View>
      </LinearGradient>
    </View>
  )
}

const veil: GradientStop[] = [
  { color: 'black', opacity: 60, position: 0 },
  { color: 'black', opacity: 60, position: 1 },
]

const veilStyle = {
  position: 'absolute',
  top: 0,
  right: 0,
  bottom: 0,
  left: 0,
  zIndex: 1,
  alignItems: 'center',
  justifyContent: 'center',
} as const
