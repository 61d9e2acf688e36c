import { settings } from '@/settings'

/** The short names for `utm_medium` in shared links. A medium that isn't listed here is used unchanged. */
export const SHORT_MEDIUM_OBJECT: Record<string, string | undefined> = {
  whatsapp: 'wa',
  line: 'line',
  facebook: 'fb',
  twitter: 'tw',
  instagram: 'ig',
  'copy-to-clipboard': 'copy-to-clipboard',
}

interface ShareLink {
  /** Begins with "/". */
  path: string
  shareID: string
  medium?: string
  campaign?: string
  source?: string
}

/** A link to the public site, even in test builds. */
export function generateShareLink({ path, shareID, medium, campaign, source }: ShareLink) {
  const query = new URLSearchParams({ utm_source: source || 'App', shareID })
  if (medium) query.append('utm_medium', SHORT_MEDIUM_OBJECT[medium] ?? medium)
  if (campaign) query.append('utm_campaign', campaign)
  return `https://${settings.OWN_WEB_HOST}${path}?${query}`
}

export const generateShareMessage = (title: string, link: string) =>
  `${title} ${link}\n\nInstall aplikasi lorvanta, baca lebih nyaman tanpa iklan ${settings.APP_INSTALL_LINK}`

const alphabet = '0123456789abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ'

/** A new id for each share. It is in the link and in the tracking events. */
export const generateShareID = () =>
  Array.from({ length: 12 }, () => alphabet[Math.floor(Math.random() * alphabet.length)]).join('')

const mediumsByApp: [fragment: RegExp, medium: string][] = [
  [/com\.facebook|PostToFacebook/, 'Facebook'],
  [/jp\.naver\.line/, 'Line'],
  [/com\.whatsapp|net\.whatsapp\.WhatsApp/, 'Whatsapp'],
  [/com\.twitter|PostToTwitter/, 'Twitter'],
  [/CopyToPasteboard|SendTextToClipboardActivity/, 'CopyToClipBoard'],
]

/** The medium for the app that the system's share sheet has reported. */
export const getShareMedium = (activity?: string | null) =>
  mediumsByApp.find(([fragment]) => fragment.test(activity ?? ''))?.[1] ?? 'Others'
