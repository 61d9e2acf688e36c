import { settings } from '@/settings'

const [short, own] = [settings.SHORT_LINK_HOST, settings.OWN_WEB_HOST].map(host =>
  host.replaceAll('.', '\\.'),
)

const COMMENT_INTERNAL_LINK_REGEX = new RegExp(
  `^(?:https?://)?(?:${short}|(?:[a-z\\d-]+\\.)?${own})(?:/.*)?$`,
  'i',
)

/** Whether a link in a comment leads to the platform's website or to `SHORT_LINK_HOST`. */
export const isInternalLinkCommentPattern = (url: string) => COMMENT_INTERNAL_LINK_REGEX.test(url)
