import { permissions } from '@/platform/permissions'
import { share } from '@/platform/share'
import {
  capitalizeText,
  generateAnySEOContentTypeFromStory,
  generateShareID,
  generateShareLink,
  generateStoryTypeFromStoryFragment,
  getPeriod,
  getShareMedium,
  isIosHasNotch,
  snakeCase,
} from '.'
import { allowExternalWritePermission } from './allowExternalWritePermission'
import { isAppInstalled, type ShareApp } from './isAppInstalled'

jest.mock('@/settings', () => ({
  settings: {
    ...jest.requireActual('@/settings').settings,
    OWN_WEB_HOST: 'own.test',
    NWS_HOST: 'nws.test',
  },
}))
jest.mock('@/platform/device', () => ({ device: { systemName: 'android', apiLevel: 28 } }))
jest.mock('@/platform/dialogs', () => ({ dialogs: { alert: jest.fn() } }))
jest.mock('@/platform/share', () => ({ share: { isInstalled: jest.fn() } }))
jest.mock('@/platform/permissions', () => ({
  permissions: { check: jest.fn(), request: jest.fn() },
}))

test.each([
  [{}, 'utm_source=App&shareID=1'],
  [{ medium: 'whatsapp', source: 'Web' }, 'utm_source=Web&shareID=1&utm_medium=wa'],
  [
    { medium: 'instagram-story', campaign: 'a b&c' },
    'utm_source=App&shareID=1&utm_medium=instagram-story&utm_campaign=a+b%26c',
  ],
])('a shared link with %j', (options, query) => {
  const link = generateShareLink({ path: '/ani/cerita', shareID: '1', ...options })
  expect(link).toBe(`https://own.test/ani/cerita?${query}`)
})

test('share ids are 12 letters and digits, and differ', () => {
  expect(generateShareID()).toMatch(/^[0-9a-zA-Z]{12}$/)
  expect(generateShareID()).not.toBe(generateShareID())
})

test.each([
  ['com.facebook.orca/net.whatsapp.WhatsApp', 'Facebook'],
  ['com.apple.UIKit.activity.CopyToPasteboard', 'CopyToClipBoard'],
  ['org.telegram', 'Others'],
  [undefined, 'Others'],
])('the medium for the activity %s is %s', (activity, medium) => {
  expect(getShareMedium(activity)).toBe(medium)
})

test('`isAppInstalled` rejects for an unknown app, or if the phone fails', async () => {
  await expect(isAppInstalled('path' as ShareApp)).rejects.toThrow('path')
  jest.mocked(share.isInstalled).mockRejectedValue(new Error('no result'))
  await expect(isAppInstalled('line')).rejects.toThrow('no result')
})

test('an older Android needs a permission to save a file', async () => {
  jest.mocked(permissions.check).mockResolvedValue('denied')
  jest.mocked(permissions.request).mockResolvedValueOnce('granted')
  expect(await allowExternalWritePermission()).toBe(true)
  jest.mocked(permissions.request).mockRejectedValueOnce(new Error('busy'))
  expect(await allowExternalWritePermission()).toBe(false)
})

test.each([
  [{}, 'regular'],
  [
    { collection: { category: 'RUNNING_NEWS' }, isShowOnWeb: false, isShowOnApp: true },
    'breaking_news & app_only',
  ],
  [{ collection: { category: 'LORVANTAPLUS' } }, 'lorvanta_plus'],
  [{ isShowOnWeb: null, isShowOnApp: true }, 'regular'],
])('the type of the story %j is %s', (story, type) => {
  expect(generateStoryTypeFromStoryFragment(story)).toBe(type)
})

const published = (...types: string[]) => ({
  contentPublish: {
    document: JSON.stringify({ document: { nodes: types.map(type => ({ type })) } }),
  },
})

test.each([
  [published('paragraph', 'recipe', 'faq'), 'recipe'],
  [published('paragraph'), 'non_schema'],
  [{ contentPublish: { document: '{' } }, 'non_schema'],
  [{ contentPublish: null }, 'non_schema'],
])('the structured content in the story %j is %s', (story, type) => {
  expect(generateAnySEOContentTypeFromStory(story)).toBe(type)
})

test.each([
  ['DetailStory', 'detail_story'],
  ['TNCPage', 't_n_c_page'],
  ['for you', 'for_you'],
])('%s in snake case is %s', (text, snake) => expect(snakeCase(text)).toBe(snake))

test('capitalizes every word and keeps the spaces', () => {
  expect(capitalizeText('kabar  daerah')).toBe('Kabar  Daerah')
})

test.each([
  ['2024-12-30T10:00', '2025-01-02T10:00', 'Periode 30 Des 2024-2 Jan 2025'],
  ['2025-01-30T10:00', '2025-02-02T10:00', 'Periode 30 Jan-2 Feb 2025'],
  ['2025-01-01T23:00', '2025-01-02T01:00', 'Periode 1-2 Jan 2025'],
  ['2025-01-02T01:00', '2025-01-02T23:00', 'Periode 2 Jan 2025'],
  ['2025-01-02T01:00', 'kemarin', undefined],
])('the period from %s to %s', (start, end, period) => expect(getPeriod(start, end)).toBe(period))

test.each([
  ['iPhone10,3', true],
  ['iPhone10,2', false],
  ['Pixel 8', false],
])('%s has a notch: %p', (model, hasNotch) => expect(isIosHasNotch(model)).toBe(hasNotch))
