import { StyleSheet } from 'react-native'

export const sheetStyles = StyleSheet.create({
  handle: { alignSelf: 'center', height: 4, width: 80, borderRadius: 2, marginBottom: 12 },
  content: { flexGrow: 1 },
})
