import { filled, matching } from '@/features/account/login/fieldRules'
import { findFieldError } from '@/features/account/login/findFieldError'
import { t } from '@/shell/texts'
import type { LinkMode } from '../bridge/messages'

export interface LinkFields {
  text: string
  url: string
}

/** With a host that has a dot in it. */
const secureAddress =
  /^https:\/\/(?:[^\s/?#]+@)?[^\s/?#@:.]+(?:\.[^\s/?#@:.]+)+(?::\d+)?(?:[/?#]\S*)?$/i

/** The address to insert, or else what is wrong with each field. */
export function checkLink({ text, url }: LinkFields, mode: LinkMode) {
  const notValid = t('validation:url-not-valid', 'URL is not valid.')
  const isFilled = filled(t('validation:field-required', 'Field required.'))
  // Keyboards put a space after what they complete.
  const address = url.trim()
  const rest = /[Hh]ttps?:\/\/(\S+)/.exec(address)?.[1]
  const errors: LinkFields = {
    text: mode === 'add' ? findFieldError(text, [isFilled]) : '',
    url:
      findFieldError(address, [isFilled, matching(secureAddress, notValid)]) ||
      (rest ? '' : notValid),
  }
  return { errors, href: errors.text || errors.url ? undefined : `https://${rest}` }
}
