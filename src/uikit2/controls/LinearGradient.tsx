import { Gradient, type GradientProps } from '@/platform/gradient'
import { type ColorName, resolveColor } from '../primitives/colors'
import { type Opacity, opacityMap } from '../primitives/viewTables'
import { hexToRgb } from '../utils/hexToRgb'

/** One colour on the gradient's line, which runs from position 0 to 1. */
export type GradientStop = { opacity: Opacity; position: number } & (
  | { color: ColorName | `#${string}`; hexColor?: undefined }
  | { hexColor: string; color?: undefined }
)

export interface LinearGradientProps extends Partial<GradientProps> {
  gradient: readonly GradientStop[]
}

/** By default it runs from top to bottom. */
export function LinearGradient({ gradient, angle = 180, ...others }: LinearGradientProps) {
  return (
    <Gradient
      colors={gradient.map(stopColor)}
      locations={gradient.map(stop => stop.position)}
      angle={angle}
      {...others}
    />
  )
}

function stopColor(stop: GradientStop) {
  const value = stop.color ?? stop.hexColor ?? ''
  const rgb = hexToRgb(resolveColor(value) ?? value) ?? [0, 0, 0]
  return `rgba(${rgb.join(', ')}, ${opacityMap[stop.opacity]})`
}
