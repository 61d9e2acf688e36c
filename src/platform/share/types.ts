export interface SharedContent {
  title?: string
  subject?: string
  message?: string
  url?: string
}

export type ShareTarget =
  'whatsapp' | 'facebook' | 'twitter' | 'telegram' | 'line' | 'instagram' | 'email' | 'sms'

export interface InstagramStory {
  /** The background picture, as a file or data URL. */
  backgroundImage: string
  facebookAppId: string
  attributionURL?: string
  linkUrl?: string
  linkText?: string
}

export type ShareResult =
  | { isShared: true /** The chosen app, if the system returns it. */; target?: string }
  | { isShared: false }

export interface Share {
  /** Opens the phone's share sheet. */
  open(content: SharedContent): Promise<ShareResult>
  /** Shares directly to one app. Rejects if it isn't installed. */
  openIn(target: ShareTarget, content: SharedContent): Promise<ShareResult>
  openInstagramStory(story: InstagramStory): Promise<ShareResult>
  /** `packageName` is the app's package name on Android, and its URL scheme on iOS. */
  isInstalled(packageName: string): Promise<boolean>
}
