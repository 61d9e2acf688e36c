import { memo, type ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { t } from '@/shell/texts'
import { Button, Image, ProgressBar, Text, Thumbnail, View } from '@/uikit'
import type { BannerType } from './chooseBanner'
import { getProfileMeterColor } from './getProfileMeterColor'
import { mapBannerType } from './mapBannerType'

/** The content of a banner about the user's account, and the handlers of its buttons. */
export interface LoginBanner {
  type: BannerType
  profileMeter?: number
  onLogin?: () => void
  onRegister?: () => void
  onVerify?: () => void
  onEditProfile?: () => void
}

interface Props {
  banner?: LoginBanner
  showClose?: boolean
  onClose?: () => void
  /** `title` and `description` replace the texts from `mapBannerType`. */
  title?: string
  description?: string
  /** The buttons, if there is no `banner`. */
  children?: ReactNode
  /** The URL of a background picture. */
  background?: string
  containerStyle?: StyleProp<ViewStyle>
}

/** A card with a picture and a message about the user's account. */
export const LoginStateBannerCard = memo(function LoginStateBannerCard(props: Props) {
  const { banner, showClose, onClose, background, containerStyle, children } = props
  const texts = mapBannerType(banner, t)
  const edge = showClose ? 6 : 16
  return (
    <View
      backgroundColorScheme="primary"
      flexDirection="column"
      padding={background ? 0 : [0, 0, 16, 16]}
      style={containerStyle}
    >
      <Image
        background={background}
        style={{ padding: background ? 16 : 0, paddingTop: edge, paddingRight: edge }}
      >
        {showClose && (
          <View flexDirection="row-reverse">
            <Button
              noPadding
              variant="text"
              icon="close"
              iconPosition="right"
              iconColor="secondary"
              size="small"
              accessibilityLabel="Tutup"
              onClick={onClose}
            />
          </View>
        )}
        <View flexDirection="row" paddingRight={showClose ? 16 : 0}>
          <View flex={1} flexAlignItems="center" flexJustifyContent="center">
            <Thumbnail src={texts?.thumbnailUrl} variant="square" backgroundColor="transparent" />
          </View>
          <View flex={2} flexJustifyContent="center" marginLeft={6}>
            <View paddingBottom={16}>
              <Text size="small" fontWeight="medium">
                {props.title ?? texts?.title}
              </Text>
              <View marginTop={4}>
                <Text size="small">{props.description ?? texts?.description}</Text>
              </View>
            </View>
            {banner ? <BannerActions {...banner} /> : children}
          </View>
        </View>
      </Image>
    </View>
  )
})

function BannerActions({ type, profileMeter = 0, ...handlers }: LoginBanner) {
  switch (type) {
    case 'login':
      return (
        <View flexDirection="row" flexWrap="wrap" style={{ gap: 8 }}>
          <Button size="x-small" variant="primary" onClick={handlers.onLogin}>
            {t('common:login', 'Login')}
          </Button>
          <Button size="x-small" variant="line" onClick={handlers.onRegister}>
            {t('common:register', 'Register')}
          </Button>
        </View>
      )
    case 'add-email':
    case 'add-phone-number':
      return (
        <Button size="x-small" variant="primary" onClick={handlers.onRegister}>
          {t('common:add-now', 'Tambahkan Sekarang')}
        </Button>
      )
    case 'verification-email':
    case 'verification-phone-number':
      return (
        <Button size="x-small" variant="primary" onClick={handlers.onVerify}>
          {t('common:verification', 'Verifikasi')}
        </Button>
      )
    case 'profile-meters':
      return (
        <>
          <View paddingBottom={16}>
            <ProgressBar progress={profileMeter} barColor={getProfileMeterColor(profileMeter)} />
          </View>
          <Button size="x-small" variant="primary" onClick={handlers.onEditProfile}>
            {t('common:complete-now', 'Lengkapi Sekarang')}
          </Button>
        </>
      )
  }
}
