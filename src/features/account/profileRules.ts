import { ProfileInputRules } from '@/features/profile/ProfileInputRules'
import { t } from '@/shell/texts'
import { filled, matching, ofLength } from './login/fieldRules'

const {
  MIN_NAME_LENGTH,
  MAX_NAME_LENGTH,
  MIN_ABOUT_LENGTH,
  MAX_ABOUT_LENGTH,
  patternName,
  patternAboutMe,
} = ProfileInputRules

const otherCharacters = t('validation:allowed-chars', {
  allowed:
    'angka, huruf, spasi, tanda hubung, dalam kurung, koma, tanda petik, tanda kutip, titik, enter, garis miring, titik dua, pagar, ampersand, tanda seru, tanda tanya, simbol at dan tanda persen',
  defaultValue: 'Karakter yang diperbolehkan adalah {{allowed}}',
})

export const nameRules = [
  filled(),
  ofLength(MIN_NAME_LENGTH, MAX_NAME_LENGTH),
  matching(patternName, otherCharacters),
]
export const aboutMeRules = [
  filled(),
  ofLength(MIN_ABOUT_LENGTH, MAX_ABOUT_LENGTH),
  matching(patternAboutMe, otherCharacters),
]
