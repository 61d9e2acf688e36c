import { Pressable } from 'react-native'
import { getString } from '@/core/data/store'
import { matchFacebookURL } from '@/shell/sharedUtils'
import { getUrlDomain } from './getUrlDomain'

interface Props {
  /** The page whose site decides. */
  url: string
  onPress: () => void
}

/**
 * Lies over an embed, so that a tap opens its page. Players, forms and slides of known sites are
 * used in place instead.
 */
export function EmbedClickOverlay({ url, onPress }: Props) {
  if (isUsedInPlace(url)) return null
  return (
    <Pressable
      accessibilityRole="link"
      accessibilityLabel={`Buka ${getUrlDomain(url)}`}
      onPress={onPress}
      style={{ position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 }}
    />
  )
}

function isUsedInPlace(url: string) {
  // Its players need a login that they can't ask for here.
  if (matchFacebookURL(url)) return false
  const domain = getUrlDomain(url)
  return getSites().some(site => getUrlDomain(site) === domain)
}

/** The configuration service's list; an unreadable one counts as none. */
function getSites(): string[] {
  try {
    const sites: unknown = JSON.parse(getString('whitelist-site'))
    if (Array.isArray(sites) && sites.every(site => typeof site === 'string')) return sites
  } catch {}
  return knownSites
}

const knownSites = [
  'youtube.com',
  'vimeo.com',
  'tiktok.com',
  'twitter.com',
  'instagram.com',
  'google.com',
  'genial.ly',
  'quizizz.com',
  'surveymonkey.com',
  'typeform.com',
  'spotify.com',
  'soundcloud.com',
  'slideshare.net',
  'infogram.com',
  'datawrapper.de',
  'sofascore.com',
]
