import { settings } from '@/settings'

/** The opacity of a touchable part of a card or link while it is pressed. */
export const activeOpacity = 0.8

const start = 'https?:\\/\\/(?:www\\.)?'
const rest = '[-a-zA-Z0-9@:%._+~#=]{2,256}\\.[a-z]{2,6}\\b[-a-zA-Z0-9@:%_+.~#?&/=]*'

/** A web address anywhere in a text. */
export const fullUrlRegex = new RegExp(start + rest)

/** A web address anywhere in a text, except those of the platform's website. */
export const externalUrlRegex = new RegExp(
  `${start}(?!(?:[\\w-]+\\.)*${settings.OWN_WEB_HOST.replaceAll('.', '\\.')}(?![\\w.@:-]))${rest}`,
)

/** The stylesheet of the date picker. Only web pages have one. */
export const datePickerSrc = ''
