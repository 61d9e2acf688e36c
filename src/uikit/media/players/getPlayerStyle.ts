/*
 * Turns the text sizes and `configs` of a player into the style of its box.
 */
import type { DimensionValue } from 'react-native'
import type { MediaPlayerProps } from './mediaPlayerProps'

export function getPlayerStyle({ width, height, configs }: MediaPlayerProps) {
  return {
    width: length(width),
    height: length(height),
    borderRadius: configs?.has('STRAIGHT CORNER') ? 0 : 6,
    overflow: 'hidden',
  } as const
}

/**
 * "50%" stays a text, while "320" becomes the number 320. A missing size counts as "100%".
 */
const length = (text = '100%') => (text.endsWith('%') ? text : Number(text)) as DimensionValue
