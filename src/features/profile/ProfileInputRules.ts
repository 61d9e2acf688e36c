import type { Translate } from '@/shell/texts'

/** The limits of a profile's fields. The patterns match the whole text. */
export const ProfileInputRules = {
  MIN_NAME_LENGTH: 3,
  MAX_NAME_LENGTH: 60,
  MIN_ABOUT_LENGTH: 10,
  MAX_ABOUT_LENGTH: 250,
  MIN_PHONE_LENGTH: 8,
  MAX_PHONE_LENGTH: 18,
  MIN_WEBSITE_LENGTH: 10,
  patternName: /^[ A-Za-z0-9\-(),'"]*$/,
  patternAboutMe: /^[A-Za-z0-9\-(),'/:#&!?@%."\s]*$/,
  patternWebsiteURL:
    /^(?:(?:https?:\/\/)?(?:www.)?(?!.*(?:http|www.))[\w-]+(?:\.[A-Za-z]+)+(?:\/[\w#]+)*(?:\/\w+\?\w+=\w+(?:&\w+=\w+)*)?)?$/,
  patternPhone: /^\d*$/,
  patternPhoneWithCountryCode: /^(?:[+\\]?\d+)?$/,
  patternEmail: /^[\w.!#$%&'*+/=?^`{|}~-]+@[A-Za-z0-9-]+(?:\.[A-Za-z0-9-]+)*$/,

  /** The counter under a field. */
  getMaxCharsInfo: (length: number, maxLength: number, t: Translate) =>
    t('validation:max-characters-info', {
      length,
      maxLength,
      defaultValue: 'Maks. {{length}}/{{maxLength}}',
    }),
  getMaxCharsInfoLength: (length: number, t: Translate) =>
    t('validation:max-characters', { length, defaultValue: 'Maksimal {{length}} karakter' }),
  getMinCharsInfo: (length: number, t: Translate) =>
    t('validation:min-characters', { length, defaultValue: 'Minimal {{length}} karakter' }),
}
