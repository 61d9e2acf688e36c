import { View } from 'react-native'

/** A calendar icon made of views, because this kit has no calendar in "assets/icons-mobile". */
export function CalendarGlyph({ color }: { color: string }) {
  const ring = {
    position: 'absolute',
    top: 2,
    width: 2,
    height: 5,
    backgroundColor: color,
  } as const
  return (
    <View style={{ width: 24, height: 24, padding: 3 }}>
      <View
        style={{
          flex: 1,
          marginTop: 2,
          borderWidth: 1.5,
          borderTopWidth: 5,
          borderRadius: 3,
          borderColor: color,
        }}
      />
      <View style={[ring, { left: 7 }]} />
      <View style={[ring, { right: 7 }]} />
    </View>
  )
}
