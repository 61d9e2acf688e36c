import type { ReactNode } from 'react'
import type { GestureResponderEvent } from 'react-native'
import { Icon } from '../primitives/Icon'
import { Text } from '../primitives/Text'
import { View } from '../primitives/View'
import { Button } from './Button'
import { type GradientStop, LinearGradient } from './LinearGradient'

export interface ImageRestrictionProps {
  shouldRestrict?: boolean
  /**
   * Called for a tap on the button that reveals the picture. The caller then has to set `shouldRestrict` to false.
   * Without `onConfirm` there is no button.
   */
  onConfirm?: (event: GestureResponderEvent) => void
  children?: ReactNode
}

/** Covers a disturbing picture with a dark overlay and a notice. */
export function ImageRestriction({ shouldRestrict, onConfirm, children }: ImageRestrictionProps) {
  if (!shouldRestrict) return children
  return (
    <View>
      {children}
      <LinearGradient gradient={shade} style={shadeStyle}>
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

const shade: GradientStop[] = [
  { color: 'black', opacity: 60, position: 0 },
  { color: 'black', opacity: 60, position: 1 },
]

const shadeStyle = {
  position: 'absolute',
  top: 0,
  right: 0,
  bottom: 0,
  left: 0,
  zIndex: 1,
  alignItems: 'center',
  justifyContent: 'center',
} as const
