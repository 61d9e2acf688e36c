import type { ComponentProps } from 'react'
import { View } from '@/uikit2'

/** Covers its parent, with its content in the centre. */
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
