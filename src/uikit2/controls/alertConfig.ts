import {
  FadeIn,
  FadeOut,
  SlideInDown,
  SlideInUp,
  SlideOutDown,
  SlideOutUp,
} from 'react-native-reanimated'
import type { ColorName } from '../primitives/colors'

export const variantMap = ['info', 'warn', 'danger', 'success', 'other'] as const
export type AlertVariant = (typeof variantMap)[number]

export const variantColor: Record<AlertVariant, ColorName> = {
  info: 'blue50',
  warn: 'orange50',
  danger: 'red50',
  success: 'green50',
  other: 'gray50',
}

export const qaTagMap: Record<AlertVariant, string> = {
  info: 'info-alert',
  warn: 'warning-alert',
  danger: 'danger-alert',
  success: 'success-alert',
  other: 'default-alert',
}

export const alertAnimations = {
  fadeIn: { entering: FadeIn, exiting: FadeOut },
  slideInUp: { entering: SlideInUp, exiting: SlideOutUp },
  slideInDown: { entering: SlideInDown, exiting: SlideOutDown },
}
export type AlertAnimation = keyof typeof alertAnimations
