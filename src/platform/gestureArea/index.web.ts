/** A browser needs no root view for gestures. A plain view keeps the gesture library out of the first download. */
export { View as GestureArea } from 'react-native'
