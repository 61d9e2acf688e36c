import type { CurrentUser } from '@/core/data/types'
import { currentUserFragment } from '@/core/records/user'
import { settings } from '@/settings'
import { completeRecord } from '@/testing/completeRecord'
import type { MenuSectionItem } from '../../menu/MenuSectionItem'
import { composeMenuSections } from './composeMenuSections'
import { getProfileMeterColor } from './getProfileMeterColor'

const topic = (id: string, name: string) => ({ id, name, slug: id })
const user = (fields: object = {}) =>
  completeRecord<CurrentUser>(currentUserFragment, {
    id: '1',
    username: 'sari',
    email: 'sari@surel.example',
    userTermsAndConditionsAgreement: { status: 'AGREED' },
    ...fields,
  })

const compose = (sources: Partial<Parameters<typeof composeMenuSections>[0]> = {}) =>
  composeMenuSections({
    premiumTopics: [topic('piala', 'Piala'), topic('pemilu', 'Pemilu')],
    channels: [topic('news', 'News'), topic('bola', 'Bola')],
    about: { name: 'About', onClick() {}, isVisible: false },
    login() {},
    logout: { name: 'Keluar' },
    ...sources,
  })

const marks: Partial<Record<MenuSectionItem['type'], string>> = {
  'profile-menu-section-item': '(profile)',
  'create-story-button-section-item': '(write)',
  'menu-separator': '-',
  'app-version-info-section-item': '(version)',
}
const outline = (rows: MenuSectionItem[]) =>
  rows.map(({ type, value }) => marks[type] ?? ('name' in value ? value.name : type)).join(' | ')

const sections =
  'Informasi Kerja Sama | - | Breaking News | Video Story | Piala | Pemilu | lorvantaPLUS | ' +
  'Trending | Kabar Daerah | Gallery Foto | Opini & Cerita | Peringkat Penulis | - | News | Bola | - | ' +
  'Cara Menulis di lorvanta | About'
const own = '(profile) | - | (write) | Konten Saya | - | Halaman Profil | Pengaturan dan Privasi | '

const staff = { email: `sari@${settings.STAFF_EMAIL_DOMAIN}` }

test.each([
  ['a guest', {}, `Login | Mode Gelap | - | ${sections} | (version)`],
  [
    'a reader',
    { currentUser: user() },
    `${own}Riwayat Baca | Mode Gelap | - | ${sections} | Keluar | (version)`,
  ],
  [
    'a member of the staff',
    { currentUser: user(staff) },
    `${own}Riwayat Baca | Developer Info | Mode Gelap | - | ${sections} | Keluar | (version)`,
  ],
  [
    'a guest whose lists are missing',
    { premiumTopics: [], channels: [] },
    'Login | Mode Gelap | - | Informasi Kerja Sama | - | Breaking News | Video Story | lorvantaPLUS | ' +
      'Trending | Kabar Daerah | Gallery Foto | Opini & Cerita | Peringkat Penulis | - | ' +
      'Cara Menulis di lorvanta | About | (version)',
  ],
  [
    'a guest who opened the rows about the company',
    { about: { name: 'About', onClick() {}, isVisible: true } },
    `Login | Mode Gelap | - | ${sections} | Life at lorvanta | Bantuan | Ketentuan dan Kebijakan Privasi | ` +
      'Panduan Komunitas | Pedoman Media Siber | Iklan | Karir | (version)',
  ],
])('%s sees their rows', (_who, sources, expected) => {
  expect(outline(compose(sources))).toBe(expected)
})

const entryOf = (rows: MenuSectionItem[], name: string) =>
  rows
    .flatMap(row => (row.type === 'menu-section-item' ? row.value : []))
    .find(entry => entry.name === name)

test.each([
  ['AGREED', false],
  ['PENDING', true],
  ['NOT_VIEWED', true],
  [null, true],
])('with the terms %s the dot on the settings is %s', (status, redDot) => {
  const currentUser = user({ userTermsAndConditionsAgreement: status && { status } })
  expect(entryOf(compose({ currentUser }), 'Pengaturan dan Privasi')?.redDot).toBe(redDot)
})

test('the events of topics and channels have their ids', () => {
  const rows = compose({ galleryTopicID: '77' })
  const contextOf = (name: string) => entryOf(rows, name)?.tracker?.context
  expect(contextOf('Pemilu')).toEqual({ additional_info: 'pemilu', object_position: 2 })
  expect(contextOf('Bola')).toEqual({ additional_info: 'bola' })
  expect(contextOf('Gallery Foto')).toEqual({ additional_info: '77' })
  expect(entryOf(compose(), 'Gallery Foto')?.tracker?.context).toEqual({ additional_info: '' })
})

test.each([
  [40, 'red50'],
  [41, 'orange50'],
  [79, 'orange50'],
  [80, 'green50'],
])('a profile complete to %i per cent is %s', (percentage, color) => {
  expect(getProfileMeterColor(percentage)).toBe(color)
})
