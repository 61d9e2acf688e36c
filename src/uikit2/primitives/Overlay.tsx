import { View, type ViewProps } from './View'

/** Covers its parent, with the content in the middle. */
export function Overlay(props: ViewProps) {
  return (
    <View
      position="absolute"
      top={0}
      right={0}
      bottom={0}
      left={0}
      flexAlignItems="center"
      flexJustifyContent="center"
      {...props}
    />
  )
}
