import { StyleSheet } from 'react-native'

const page = StyleSheet.absoluteFill
const zone = { position: 'absolute', top: 0, bottom: 0, width: 100, zIndex: 3 } as const

/** The layers of a snap's page. They must be siblings, because `zIndex` only orders siblings. */
export const snapContentStyles = StyleSheet.create({
  backgroundImage: { ...page, zIndex: 0 },
  backgroundBlur: { ...page, zIndex: 1 },
  contentUnderControl: { ...page, zIndex: 2 },
  controlPrev: { ...zone, left: 0 },
  controlNext: { ...zone, right: 0 },
  contentUpperControl: { ...page, zIndex: 4 },
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 5 },
  link: { position: 'absolute', left: 20, right: 20, alignItems: 'center', zIndex: 5 },
})
