import { hexToRgb as toChannels } from '@/uikit/core/utils/hexToRgb'

/** The channels of three or six hexadecimal digits, with or without "#"; null for anything else. */
export function hexToRgb(text: string) {
  return /^#?(?:[\da-f]{3}|[\da-f]{6})$/i.test(text) ? toChannels(text) : null
}
