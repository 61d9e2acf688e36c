import { ProfileInputRules } from '@/features/profile/ProfileInputRules'
import { t } from '@/shell/texts'
import { presence } from './login/fieldRules'

const {
  MIN_NAME_LENGTH,
  MAX_NAME_LENGTH,
  MIN_ABOUT_LENGTH,
  MAX_ABOUT_LENGTH,
  patternName,
  patternAboutMe,
  getMinCharsInfo,
} = ProfileInputRules

const otherCharacters = t('validation:allowed-chars', {
  allowed:
    'angka, huruf, spasi, tanda hubung, dalam kurung, koma, tanda petik, tanda kutip, titik, enter, garis miring, titik dua, pagar, ampersand, tanda seru, tanda tanya, simbol at dan tanda persen',
  defaultValue: 'Karakter yang diperbolehkan adalah {{allowed}}',
})

const textRules = (minimum: number, maximum: number, pattern: RegExp) => ({
  presence,
  length: { minimum, maximum, message: `^${getMinCharsInfo(minimum, t)}` },
  format: { pattern, message: `^${otherCharacters}` },
})

export const nameRules = textRules(MIN_NAME_LENGTH, MAX_NAME_LENGTH, patternName)
export const aboutMeRules = textRules(MIN_ABOUT_LENGTH, MAX_ABOUT_LENGTH, patternAboutMe)
