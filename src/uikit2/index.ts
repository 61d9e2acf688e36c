export { LabelLink } from './controls/LabelLink'
export { LinearGradient } from './controls/LinearGradient'
export { Spinner } from './controls/Spinner'
export { Thumbnail } from './controls/Thumbnail'
export { colors } from './primitives/colors'
export { getTheme } from './primitives/getTheme'
export { Icon } from './primitives/Icon'
export { Image } from './primitives/Image'
export { NativeUIKit as default } from './primitives/NativeUIKit'
export { BlackPortal, PortalProvider, WhitePortal } from './primitives/PortalProvider'
export { Text } from './primitives/Text'
export { ThemeConsumer } from './primitives/ThemeConsumer'
export { ThemeProvider, useTheme } from './primitives/ThemeProvider'
export {
  UikitConsumer,
  UikitContext,
  UikitProvider,
  useUikit,
  withUikit,
} from './primitives/UikitContext'
export { View } from './primitives/View'
export { hexToRgb } from './utils/hexToRgb'
