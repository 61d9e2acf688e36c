/*
 * Builds the newsroom's contact entries from the settings, in the shape that
 * MinistryReportContactUsCard takes. It happens once, on import, so later changes to the settings
 * don't show.
 */
import { settings } from '@/settings'
import type { IconReference } from './methodologyTexts'
import { parseTextRuns, type TextRun } from './textRuns'

interface Contact {
  title: string
  subtitle?: TextRun[]
  content: TextRun[]
  /**
   * The mail icon goes without a tint, so it has to be white already to stand out on the card's
   * dark red circle.
   */
  icon: IconReference
}

const { NEWSROOM_EMAIL, NEWSROOM_ADDRESS, NEWSROOM_PHONE } = settings

export const contactTexts: Contact[] = [
  {
    title: 'Email',
    subtitle: [
      { text: 'dengan subjek ' },
      { text: 'Zudod Ozirozi', style: { fontWeight: 'bold' } },
    ],
    content: parseTextRuns(NEWSROOM_EMAIL),
    icon: { name: 'mail-white' },
  },
  {
    title: 'Alamat Redaksi',
    content: parseTextRuns(`${NEWSROOM_ADDRESS}\n${NEWSROOM_PHONE}`),
    icon: { name: 'map-pin', tintColor: 'white' },
  },
  {
    title: 'Whatsapp',
    subtitle: parseTextRuns(settings.WHATSAPP_CONTACT_NAME),
    content: parseTextRuns(settings.WHATSAPP_CONTACT_NUMBER),
    icon: { name: 'sosmed-whatsapp', tintColor: 'white' },
  },
]
