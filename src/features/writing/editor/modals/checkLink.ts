import { filled, matching } from '@/features/account/login/fieldRules'
import { findFieldError } from '@/features/account/login/findFieldError'
import { t } from '@/shell/texts'
import type { LinkMode } from '../bridge/messages'

export interface LinkFields {
  text: string
  url: string
}

/** An https URL whose host has a dot. */
const httpsURL = /^https:\/\/(?:[^\s/?#]+@)?[^\s/?#@:.]+(?:\.[^\s/?#@:.]+)+(?::\d+)?(?:[/?#]\S*)?$/i

/** In the result, `href` is the URL to insert. It is undefined if one of the fields has an error. */
export function checkLink({ text, url }: LinkFields, mode: LinkMode) {
  const notValid = t('validation:url-not-valid', 'URL is not valid.')
  const isFilled = filled(t('validation:field-required', 'Field required.'))
  // Keyboards add a space after a suggestion.
  const trimmedURL = url.trim()
  const urlWithoutScheme = /[Hh]ttps?:\/\/(\S+)/.exec(trimmedURL)?.[1]
  const errors: LinkFields = {
    text: mode === 'add' ? findFieldError(text, [isFilled]) : '',
    url:
      findFieldError(trimmedURL, [isFilled, matching(httpsURL, notValid)]) ||
      (urlWithoutScheme ? '' : notValid),
  }
  return { errors, href: errors.text || errors.url ? undefined : `https://${urlWithoutScheme}` }
}
