import { settings } from '@/settings'
import type { Translate } from '@/shell/texts'
import type { BannerType } from './chooseBanner'

interface BannerTexts {
  title: string
  description: string
  thumbnailUrl: string
}

const picture = (name: string) =>
  `${settings.PUBLIC_CDN_HOST}/image/upload/fl_progressive,fl_lossy,c_fill,q_auto:best,w_150/${name}`

const loginPicture = picture('v1618556177/lzxfgenaxdgxecsxrwai.png')

/** The texts and the picture of a banner. */
export function mapBannerType(
  banner: { type: BannerType; profileMeter?: number } | undefined,
  t: Translate,
): BannerTexts | undefined {
  switch (banner?.type) {
    case undefined:
      return {
        title: '',
        description: '',
        thumbnailUrl: picture('v1573488868/nis4nuikaqnundncyucl.jpg'),
      }
    case 'login':
      return {
        title: t('login:login-state-desc', 'Login untuk mendapatkan konten sesuai ketertarikanmu!'),
        description: t('login:login-state-register', 'Belum punya akun? Daftar Sekarang!'),
        thumbnailUrl: loginPicture,
      }
    case 'add-email':
      return {
        title: t('login:email-is-not-registered', 'Email Belum Ditambahkan'),
        description: t(
          'login:add-email-to-secure-your-account',
          'Tambahkan email untuk membantu menjaga keamanan akunmu!',
        ),
        thumbnailUrl: picture('v1618372421/xpyvws9pte6f5p2vmgnm.png'),
      }
    case 'add-phone-number':
      return {
        title: t('login:phone-number-is-not-registered', 'Nomor HP Belum Ditambahkan'),
        description: t(
          'login:add-phone-number-to-secure-your-account',
          'Tambahkan nomor telepon untuk membantu menjaga keamanan akunmu!',
        ),
        thumbnailUrl: picture('v1618372532/gg3wwd3dkptizfvj2dlh.png'),
      }
    case 'verification-email':
      return {
        title: t('login:email-is-not-verified', 'Email Belum Terverifikasi'),
        description: t(
          'login:verify-email-to-login',
          'Verifikasi sekarang untuk dapat login dengan email',
        ),
        thumbnailUrl: picture('v1618372671/mfz1aqsjup1ene5gzke0.png'),
      }
    case 'verification-phone-number':
      return {
        title: t('login:phone-number-is-not-verified', 'Nomor HP Belum Terverifikasi'),
        description: t(
          'login:verify-phone-number-to-login',
          'Verifikasi sekarang untuk dapat login dengan nomor handphone',
        ),
        thumbnailUrl: picture('v1618372799/vhxriu5d5ndskunj74os.png'),
      }
    case 'profile-meters':
      return {
        title: `${t('common:profile-meter', 'Kelengkapan profil')} ${banner.profileMeter}%`,
        description: t(
          'login:phone-number.profile.title',
          'Yuk lengkapi profilemu agar lebih dikenal',
        ),
        thumbnailUrl: loginPicture,
      }
  }
}
