import { settings } from '@/settings'
import type { IconReference } from './methodologyTexts'
import { type TextRun, textRuns } from './textRuns'

interface Contact {
  title: string
  subtitle?: TextRun[]
  content: TextRun[]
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
    content: textRuns(NEWSROOM_EMAIL),
    icon: { name: 'mail-white' },
  },
  {
    title: 'Alamat Redaksi',
    content: textRuns(`${NEWSROOM_ADDRESS}\n${NEWSROOM_PHONE}`),
    icon: { name: 'map-pin', tintColor: 'white' },
  },
  {
    title: 'Whatsapp',
    subtitle: textRuns(settings.WHATSAPP_CONTACT_NAME),
    content: textRuns(settings.WHATSAPP_CONTACT_NUMBER),
    icon: { name: 'sosmed-whatsapp', tintColor: 'white' },
  },
]
