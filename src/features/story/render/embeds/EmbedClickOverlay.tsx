import { Pressable } from 'react-native'
import { getString } from '@/core/data/store'
import { matchFacebookURL } from '@/shell/sharedUtils'
import { getUrlDomain } from './getUrlDomain'

interface Props {
  /** The URL of the embed. Its domain decides whether the embed is covered. */
  url: string
  onPress: () => void
}

/**
 * Covers an embed, so that a tap opens its page. Embeds of known sites (players, forms, slides) are used inside the
 * story instead, and aren't covered.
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
  // Facebook's players need a login, which isn't possible inside the story.
  if (matchFacebookURL(url)) return false
  const domain = getUrlDomain(url)
  return getSites().some(site => getUrlDomain(site) === domain)
}

/** The list from the remote configuration, or the built-in one if that can't be parsed. */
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
