import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { ThemeProvider } from '@/uikit2'
import { type AnimatedConfig, useFade } from './animatedConfig'

export type ThemeTransition = readonly [overCover: string, solid: string]

interface Props {
  themeTransition: ThemeTransition
  animatedConfig?: AnimatedConfig
  children?: ReactNode
}

/** Fades its children from one theme into the other while the page scrolls past its cover. */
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
      {/* The copy below can't be reached, so it is no second element for a screen reader either. */}
      <Animated.View aria-hidden style={[styles.below, useFade(animatedConfig, [1, 0])]}>
        <ThemeProvider theme={overCover}>{children}</ThemeProvider>
      </Animated.View>
      <Animated.View style={useFade(animatedConfig, [0, 1])}>
        <ThemeProvider theme={solid}>{children}</ThemeProvider>
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  // A long name ends within the header's title.
  box: { maxWidth: '100%' },
  below: { position: 'absolute', top: 0, left: 0, right: 0 },
})
