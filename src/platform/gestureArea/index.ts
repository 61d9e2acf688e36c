/** On a phone gestures work only inside this view. */
export { GestureHandlerRootView as GestureArea } from 'react-native-gesture-handler'
