import type { ComponentProps } from 'react'
import { View } from '@/uikit2'

/** Lies over the whole box that it stands in, with its content in the middle. */
export const Cover = (props: ComponentProps<typeof View>) => (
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
