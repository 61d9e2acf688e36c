/** A phone recognises gestures only inside it. */
export { GestureHandlerRootView as GestureArea } from 'react-native-gesture-handler'
