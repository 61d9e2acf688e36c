import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { ClickableContainer } from '../controls/ClickableContainer'
import { ImageCoverMedia } from './ImageCoverMedia'
import type { MediaAppearance, MediaCardBase } from './mediaTypes'

interface Props
  extends Pick<MediaCardBase<unknown>, 'badges' | 'to' | 'onClick' | 'onShowBlockedMedia'> {
  media: ComponentProps<typeof ImageCoverMedia>['media']
  appearance?: MediaAppearance
  /** The author, and a `CoverShade` with the texts. */
  children: ReactNode
}

/**
 * A picture with an author and texts on it. It is as high as the picture, or higher if a long title or a large
 * font size needs more room.
 */
export const CoverLayout = ({ to, onClick, appearance, children, ...cover }: Props) => (
  <View style={styles.cover}>
    <View style={styles.behind}>
      <ClickableContainer to={to} onClick={onClick} label="Buka konten">
        <ImageCoverMedia
          hasCaption
          hideUnblockButton={appearance?.hideUnblockButton}
          disableCoverBlocker={appearance?.disableDisturbingCoverMedia}
          {...cover}
        />
      </ClickableContainer>
    </View>
    <View style={styles.inFront}>{children}</View>
  </View>
)

const styles = StyleSheet.create({
  cover: { width: '100%', flexDirection: 'row', backgroundColor: 'black' },
  // With the negative margin the picture takes no width in the row, so that the texts lie on it, not beside it.
  behind: { width: '100%', marginRight: '-100%' },
  // `box-none` lets taps beside the texts through to the picture.
  inFront: { width: '100%', justifyContent: 'space-between', pointerEvents: 'box-none' },
})
