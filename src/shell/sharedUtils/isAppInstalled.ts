import { device } from '@/platform/device'
import { links } from '@/platform/links'
import { share } from '@/platform/share'

const apps = {
  whatsapp: ['com.whatsapp', 'whatsapp://app'],
  'whatsapp-business': ['com.whatsapp.w4b', 'whatsapp://app'],
  facebook: ['com.facebook.katana', 'fb://requests'],
  'facebook-messenger': ['com.facebook.orca', 'fb-messenger://user-thread/{user-id}'],
  instagram: ['com.instagram.android', 'instagram://app'],
  line: ['jp.naver.line.android', 'line://R/nv/camera/'],
  twitter: ['com.twitter.android', 'twitter://messages'],
}

export type ShareApp = keyof typeof apps

export async function isAppInstalled(key: ShareApp) {
  const app = apps[key]
  if (!app) throw new Error(`Unknown app: ${key}`)
  const [androidPackage, iosUrl] = app
  return device.systemName === 'ios' ? links.canOpenURL(iosUrl) : share.isInstalled(androidPackage)
}
