/** The style of the part of a field that opens its picker. */
export const fieldPress = {
  flex: 1,
  minHeight: 44,
  justifyContent: 'center',
  paddingLeft: 10,
} as const
