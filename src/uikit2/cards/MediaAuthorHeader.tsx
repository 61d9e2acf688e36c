import { ClickableContainer } from '../controls/ClickableContainer'
import { LinearGradient } from '../controls/LinearGradient'
import { ThemeProvider } from '../primitives/ThemeProvider'
import { View } from '../primitives/View'
import { coverTopStyle, topGradient, topOverlayStyle } from './coverGradients'
import {
  MediaAuthorAvatarHeader,
  type MediaAuthorAvatarHeaderProps,
} from './MediaAuthorAvatarHeader'

interface MediaAuthorHeaderProps extends MediaAuthorAvatarHeaderProps {
  /** Renders the author on the top part of the media instead of above the media. */
  isSticky?: boolean
  /** With `isSticky`: takes space in the layout, so that other texts on the media start below it. */
  takesSpace?: boolean
  /** Shows only the avatar and the name. */
  isNarrow?: boolean
  contentNoPadding?: boolean
}

export function MediaAuthorHeader({
  author,
  date,
  isSticky,
  takesSpace,
  isNarrow,
  contentNoPadding,
}: MediaAuthorHeaderProps) {
  const header = isNarrow ? (
    <MediaAuthorAvatarHeader author={{ ...author, description: undefined }} />
  ) : (
    <MediaAuthorAvatarHeader author={author} date={date} />
  )
  if (!isSticky) {
    const space = contentNoPadding ? 0 : 20
    return (
      <ClickableContainer to={author.to} onClick={author.onClick}>
        <View width="100%" paddingX={space} paddingTop={space}>
          {header}
        </View>
      </ClickableContainer>
    )
  }
  return (
    <ThemeProvider theme="dark">
      <LinearGradient gradient={topGradient} style={takesSpace ? coverTopStyle : topOverlayStyle}>
        <ClickableContainer to={author.to} onClick={author.onClick}>
          <View
            width="100%"
            padding={isNarrow ? 12 : 20}
            flexAlignItems="center"
            flexJustifyContent="flex-start"
          >
            {header}
          </View>
        </ClickableContainer>
      </LinearGradient>
    </ThemeProvider>
  )
}
