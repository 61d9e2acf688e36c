/** The style of the part of a field that opens its picker. */
export const fieldPressableStyle = {
  flex: 1,
  minHeight: 44,
  justifyContent: 'center',
  paddingLeft: 10,
} as const
