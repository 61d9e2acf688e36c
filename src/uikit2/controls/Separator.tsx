import { useTheme } from '../primitives/ThemeProvider'
import { View } from '../primitives/View'

const SeparatorSizeMap = { small: 6, hairline: 1 }

export function Separator({ size }: { size: keyof typeof SeparatorSizeMap }) {
  const { scheme } = useTheme()
  return <View width="100%" height={SeparatorSizeMap[size]} backgroundColor={scheme.separator} />
}
