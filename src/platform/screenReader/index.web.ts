import type { View } from 'react-native'

export function moveScreenReaderTo(_view: View | null) {}
