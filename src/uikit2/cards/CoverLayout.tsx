import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { ClickableContainer } from '../controls/ClickableContainer'
import { ImageCoverMedia } from './ImageCoverMedia'
import type { MediaAppearance, MediaCardBase } from './mediaTypes'

interface Props
  extends Pick<MediaCardBase<unknown>, 'badges' | 'to' | 'onClick' | 'onShowBlockedMedia'> {
  media: ComponentProps<typeof ImageCoverMedia>['media']
  appearance?: MediaAppearance
  /** The author, and the shade with the texts. */
  children: ReactNode
}

/**
 * A picture with an author and texts on it. It is as high as the picture, or as what lies on it where
 * a long title or the phone's large letters need more.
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
  // Takes no room in its row, so that both begin at the same edge.
  behind: { width: '100%', marginRight: '-100%' },
  // Taps beside the texts belong to the picture.
  inFront: { width: '100%', justifyContent: 'space-between', pointerEvents: 'box-none' },
})
