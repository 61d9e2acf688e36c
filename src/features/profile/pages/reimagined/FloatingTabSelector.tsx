import { useHeaderHeight } from '@react-navigation/elements'
import type { ComponentProps } from 'react'
import type { SharedValue } from 'react-native-reanimated'
import { FadingView } from '@/navigation/FadingView'
import { ProfileTabSelector } from './ProfileTabSelector'

interface Props extends ComponentProps<typeof ProfileTabSelector> {
  scroll: SharedValue<number>
  /** The scroll offset at which the list's own selector reaches the navigation header. */
  offset: number
}

/**
 * The scroll offset at which the floating selector starts to fade in. Below this offset it must not be rendered,
 * because an invisible selector would still take touches.
 */
export const fadeStart = (offset: number) => 0.98 * offset

/** Replaces the selector in the list once that one has scrolled under the header. */
export function FloatingTabSelector({ scroll, offset, ...props }: Props) {
  const top = useHeaderHeight()
  return (
    <FadingView
      animatedConfig={{ value: scroll, input: [fadeStart(offset), offset] }}
      output={[0, 1]}
      style={{ position: 'absolute', top, left: 0, right: 0 }}
    >
      <ProfileTabSelector {...props} />
    </FadingView>
  )
}
