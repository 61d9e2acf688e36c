import { StyleSheet, View } from 'react-native'
import { Image, useUikit } from '@/uikit2'
import type { AnimatedConfig } from './animatedConfig'
import { FadingView } from './FadingView'

interface Props {
  /** The paths of two pictures, as `getUrl` takes them. Without `animatedConfig` only `solid` is shown. */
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
      <FadingView animatedConfig={animatedConfig} output={[1, 0]} style={StyleSheet.absoluteFill}>
        <KitImage name={overCover} width={width} height={height} />
      </FadingView>
      <FadingView animatedConfig={animatedConfig} output={[0, 1]} style={StyleSheet.absoluteFill}>
        <KitImage name={solid} width={width} height={height} />
      </FadingView>
    </View>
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
