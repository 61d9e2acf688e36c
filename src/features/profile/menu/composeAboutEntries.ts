import { EventTypes } from '@/tracking/constants'
import { companyPage } from './companyPage'
import type { MenuRow } from './MenuSectionItem'

/** The rows about the company and its rules. */
export const composeAboutEntries = (): MenuRow[] =>
  [
    { name: 'Life at lorvanta', to: companyPage('about-us') },
    { name: 'Bantuan', to: companyPage('bantuan') },
    {
      name: 'Ketentuan dan Kebijakan Privasi',
      to: '/ketentuan-dan-kebijakan-privasi',
      tracker: { clickEventName: EventTypes.CLICK_TNC },
    },
    { name: 'Panduan Komunitas', to: companyPage('panduan-komunitas') },
    { name: 'Pedoman Media Siber', to: companyPage('pedoman-media-siber') },
    { name: 'Iklan', to: companyPage('collaboration') },
    { name: 'Karir', to: companyPage('career') },
  ].map(entry => ({ ...entry, size: 'small' }))
