import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { Image, useUikit } from '@/uikit2'
import { type AnimatedConfig, useFade } from './animatedConfig'

interface Props {
  /** Names of kit pictures. Without a cover the header is solid from the start. */
  image: readonly [overCover: string, solid: string]
  animatedConfig?: AnimatedConfig
  width?: number
  height?: number
}

export function AnimatedImageTransition({
  image: [overCover, solid],
  animatedConfig,
  width = 130,
  height = 32,
}: Props) {
  if (!animatedConfig || overCover === solid) {
    return <KitImage name={solid} width={width} height={height} />
  }
  return (
    <View style={{ width, height }}>
      <Layer animatedConfig={animatedConfig} output={[1, 0]}>
        <KitImage name={overCover} width={width} height={height} />
      </Layer>
      <Layer animatedConfig={animatedConfig} output={[0, 1]}>
        <KitImage name={solid} width={width} height={height} />
      </Layer>
    </View>
  )
}

function Layer({
  animatedConfig,
  output,
  children,
}: {
  animatedConfig: AnimatedConfig
  output: readonly number[]
  children: ReactNode
}) {
  return (
    <Animated.View style={[StyleSheet.absoluteFill, useFade(animatedConfig, output)]}>
      {children}
    </Animated.View>
  )
}

function KitImage({ name, width, height }: { name: string; width: number; height: number }) {
  const { getUrl } = useUikit()
  return (
    <Image
      background={getUrl(name)}
      width={width}
      height={height}
      objectFit="contain"
      defaultBackground="transparent"
    />
  )
}
