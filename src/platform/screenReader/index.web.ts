import type { View } from 'react-native'

/** A browser doesn't report it. */
export const isScreenReaderOn = async () => false

export function moveScreenReaderTo(_view: View | null) {}
