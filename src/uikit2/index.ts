export { Accordion } from './controls/Accordion'
export { Alert } from './controls/Alert'
export { Badge } from './controls/Badge'
export { BaseButton } from './controls/BaseButton'
export { BlurView } from './controls/BlurView'
export {
  BottomSheetContext,
  BottomSheetProvider,
  useBottomSheetContext,
} from './controls/BottomSheetProvider'
export { Button } from './controls/Button'
export { ConfirmationDialog } from './controls/ConfirmationDialog'
export { DynamicBottomSheetModal } from './controls/DynamicBottomSheetModal'
export { Heading } from './controls/Heading'
export { ImageRestriction } from './controls/ImageRestriction'
export { LabelLink } from './controls/LabelLink'
export { LinearGradient } from './controls/LinearGradient'
export { LoadMoreView } from './controls/LoadMoreView'
export { Placeholder } from './controls/Placeholder'
export { ProgressBar } from './controls/ProgressBar'
export { Reaction } from './controls/Reaction'
export { ReactionButton } from './controls/ReactionButton'
export { ReactionPopUp } from './controls/ReactionPopUp'
export { ReactionProvider } from './controls/ReactionProvider'
export { Separator } from './controls/Separator'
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
