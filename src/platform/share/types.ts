export interface SharedContent {
  title?: string
  subject?: string
  message?: string
  url?: string
}

export type ShareTarget =
  'whatsapp' | 'facebook' | 'twitter' | 'telegram' | 'line' | 'instagram' | 'email' | 'sms'

export interface InstagramStory {
  /** The file or data address of the picture behind the story. */
  backgroundImage: string
  facebookAppId: string
  attributionURL?: string
  linkUrl?: string
  linkText?: string
}

export type ShareResult =
  | { isShared: true /** The chosen app, where the phone tells it. */; target?: string }
  | { isShared: false }

export interface Share {
  /** The phone's share sheet. */
  open(content: SharedContent): Promise<ShareResult>
  /** Straight into one app. Fails when that app isn't there. */
  openIn(target: ShareTarget, content: SharedContent): Promise<ShareResult>
  openInstagramStory(story: InstagramStory): Promise<ShareResult>
  /** Android: whether an app is on the phone, by its package name. */
  isInstalled(packageName: string): Promise<boolean>
}
