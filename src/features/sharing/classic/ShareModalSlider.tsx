/*
 * Draws a sheet with a grid of ways to share and reports the chosen key to its caller. It holds no
 * state: the caller decides when it is visible, which entries it has and what each one does. The
 * order of the grid is that of the `config` set, not that of `entries`.
 */
import { TouchableOpacity } from 'react-native'
import { Icon, ModalSlider, Text, View } from '@/uikit'

/**
 * `qaTag` is both the test ID and the label that screen readers speak. An entry without an icon
 * gets `othersBadge` instead.
 */
const entries = {
  INSTAGRAM: { title: 'Stories', icon: 'sosmed-instagram-circle', qaTag: 'instagram-stories' },
  WHATSAPP: { title: 'WhatsApp', icon: 'sosmed-whatsapp-circle', qaTag: 'whatsapp' },
  FACEBOOK: { title: 'Facebook', icon: 'sosmed-facebook-circle', qaTag: 'facebook' },
  TWITTER: { title: 'Twitter', icon: 'sosmed-twitter-new-circle', qaTag: 'twitter' },
  LINE: { title: 'Line', icon: 'sosmed-line-circle', qaTag: 'line' },
  'COPY-TO-CLIPBOARD': { title: 'Salin', icon: 'copy-circle', qaTag: 'copy-link' },
  OTHERS: { title: 'Lainnya', icon: undefined, qaTag: 'lainnya' },
}

/**
 * Derived from the table, so a new entry widens this type. `useShareSlider` then needs a medium
 * for it too, unless it is handled apart as `OTHERS` is.
 */
export type ClassicShareKey = keyof typeof entries

interface Props {
  /**
   * A press on an entry doesn't hide the sheet by itself. The caller has to set this to false.
   */
  isVisible: boolean
  /** The ways to share, in their order. */
  config: ReadonlySet<ClassicShareKey>
  /**
   * Called for a swipe and also for a press on the backdrop.
   */
  handleSwipeClosed: () => void
  actionHandler: (key: ClassicShareKey) => void
  /** The sheet has finished hiding. */
  onModalHide?: () => void
}

/** The share sheet of the first kit generation. */
export const ShareModalSlider = ({
  isVisible,
  config,
  handleSwipeClosed,
  actionHandler,
  onModalHide,
}: Props) => (
  <ModalSlider
    isVisible={isVisible}
    height="35%"
    onSwipeComplete={handleSwipeClosed}
    onBackdropPress={handleSwipeClosed}
    onModalHide={onModalHide}
  >
    <View marginTop={20} marginLeft={16}>
      <Text size="large" fontWeight="bold">
        Bagikan
      </Text>
    </View>
    <View flexDirection="row" flexWrap="wrap">
      {[...config].map(key => {
        const { title, icon, qaTag } = entries[key]
        // The apps' icons have colours of their own.
        const tintColor = key === 'COPY-TO-CLIPBOARD' ? 'primary' : undefined
        // At a width of 25% four entries fit in a row, so the six of `usualShareKeys` make a row
        // of four and a row of two.
        return (
          <TouchableOpacity
            key={key}
            accessibilityRole="button"
            accessibilityLabel={qaTag}
            testID={qaTag}
            style={{ width: '25%', marginTop: 16, alignItems: 'center', gap: 8 }}
            onPress={() => actionHandler(key)}
          >
            {icon ? <Icon name={icon} size="large" tintColor={tintColor} /> : othersBadge}
            <Text textAlign="center">{title}</Text>
          </TouchableOpacity>
        )
      })}
    </View>
  </ModalSlider>
)

/**
 * Can stand below the component because it is read only during a render, after the module has been
 * evaluated.
 */
const othersBadge = (
  <View
    width={32}
    height={32}
    borderRadius={15}
    backgroundColor="gray60"
    flexAlignItems="center"
    flexJustifyContent="center"
  >
    <Icon name="elipsis-menu" size="x-small" tintColor="white" />
  </View>
)
