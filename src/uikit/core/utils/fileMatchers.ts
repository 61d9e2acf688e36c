import { settings } from '@/settings'

const endings = '\\.(?:m3u8|mpd|mp4|ogv|mp3|webm)'
const ownHost = settings.OWN_WEB_HOST.replaceAll('.', '\\.')

const mediaFile = new RegExp(
  `^(?:https?|www):\\/\\/[^\\s$.?#].\\S*[\\w \\\\.\\-():]+${endings}$`,
  'gim',
)
const ownMedia = new RegExp(`^https:\\/\\/(?:[\\w-]+\\.)+${ownHost}\\/video\\/prod\\/.*${endings}$`)
const ownCover = new RegExp(`^https:\\/\\/(?:[\\w-]+\\.)+${ownHost}\\/image\\/poster\\/`)
const ownSite = new RegExp(`^https:\\/\\/(?:m\\.)?${ownHost}(?::\\d+)?(?=[/?#]|$)`)

type Address = string | null | undefined

/** Returns the lines of the text that are URLs of media files. */
export const matchFileVideoURL = (url: Address): string[] | null => url?.match(mediaFile) ?? null

export const matchJWPlayerURL = (url: Address) => /\.m3u8$/i.test(url ?? '')

export const matchMediaAssetsLorvantaUrl = (url: Address) => ownMedia.exec(url ?? '')?.[0] ?? false

/** Whether the URL is that of the poster picture of a video on the platform's website. */
export const matchInternalVideoLorvantaCover = (url: Address) => ownCover.test(url ?? '')

export const matchLorvantaDomain = (url: Address) => ownSite.test(url ?? '')

export const matchInternalDomain = matchLorvantaDomain
