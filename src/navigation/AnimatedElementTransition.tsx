import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { ThemeProvider } from '@/uikit2'
import type { AnimatedConfig } from './animatedConfig'
import { FadingView } from './FadingView'

export type ThemeTransition = readonly [overCover: string, solid: string]

interface Props {
  themeTransition: ThemeTransition
  animatedConfig?: AnimatedConfig
  children?: ReactNode
}

/** Cross-fades `children` between two themes while the page's cover scrolls out of view. */
export function AnimatedElementTransition({ animatedConfig, ...props }: Props) {
  if (!animatedConfig) return props.children
  return <Transition animatedConfig={animatedConfig} {...props} />
}

function Transition({
  themeTransition,
  animatedConfig,
  children,
}: Props & { animatedConfig: AnimatedConfig }) {
  const [overCover, solid] = themeTransition
  return (
    <View style={styles.box}>
      {/* Hidden from screen readers, because the next `FadingView` has the same content. */}
      <FadingView aria-hidden animatedConfig={animatedConfig} output={[1, 0]} style={styles.below}>
        <ThemeProvider theme={overCover}>{children}</ThemeProvider>
      </FadingView>
      <FadingView animatedConfig={animatedConfig} output={[0, 1]}>
        <ThemeProvider theme={solid}>{children}</ThemeProvider>
      </FadingView>
    </View>
  )
}

const styles = StyleSheet.create({
  // Without this a long name would extend beyond the space that the header has for its title.
  box: { maxWidth: '100%' },
  below: { position: 'absolute', top: 0, left: 0, right: 0 },
})
