/** A browser recognises gestures everywhere, and needs the code for them only where there are any. */
export { View as GestureArea } from 'react-native'
