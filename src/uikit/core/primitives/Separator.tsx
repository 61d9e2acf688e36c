import type { PaletteName } from '../theme/colors'
import { useTheme } from '../theme/ThemeProvider'
import { type Length, View, type ViewProps } from './View'

export interface SeparatorProps extends ViewProps {
  color?: PaletteName
  /** The thickness of the line. */
  width?: Length
}

/** A horizontal line. */
export function Separator({ color, width, ...others }: SeparatorProps) {
  const { scheme } = useTheme()
  return (
    <View
      height={width || '1px'}
      width="100%"
      backgroundColor={color || scheme.separator}
      {...others}
    />
  )
}
