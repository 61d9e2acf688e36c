import { findFocusedRoute } from '@react-navigation/native'
import { OnboardingStatusService } from '@/features/account/onboarding/OnboardingStatusService'
import { getAddress, getStateFromLink, openLinkedState } from './addresses'
import { pathOptions } from './pathOptions'

const options = pathOptions('Tab')
const open = (path: string) => {
  const state = getStateFromLink(path, options)
  return state && findFocusedRoute(state)
}

const rows: [string, string, Record<string, string>?][] = [
  ['/', 'Home'],
  ['/for-you', 'ForYou'],
  ['/newest', 'Latest'],
  ['/latest', 'Latest'],
  ['/menu', 'Menu'],
  ['/snap/a/b', 'Snap', { snapID: 'a', snapContentID: 'b' }],
  ['/browser', 'ExternalBrowser'],
  ['/internal-webview', 'InternalBrowser'],
  ['/login', 'Login'],
  ['/login/phone-number', 'PhoneNumberLogin'],
  ['/login/phone-number/1', 'PhoneNumberVerifyOtp', { phoneNumber: '1' }],
  ['/login/phone-number/1/profile', 'PhoneNumberRegisterProfile', { phoneNumber: '1' }],
  ['/register', 'Register'],
  ['/forgot-password', 'ForgotPassword'],
  ['/reset-password', 'ResetPassword'],
  ['/create-password', 'CreatePassword'],
  ['/verify-email', 'VerifyEmail'],
  ['/verification/register', 'Verification', { type: 'register' }],
  ['/profile/settings', 'UserProfileSetting'],
  ['/profile/settings/phone-number', 'PhoneNumberSetting'],
  ['/profile/settings/phone-number/1', 'PhoneNumberSettingVerifyOtp', { phoneNumber: '1' }],
  ['/profile/settings/email', 'UserManageEmail'],
  ['/profile/settings/password', 'UserManagePassword'],
  ['/profile/settings/delete-account', 'UserDeleteAccount'],
  ['/profile/settings/delete-account/verification', 'UserDeleteAccountVerification'],
  ['/profile/edit', 'ProfileEdit'],
  ['/profile/edit/1', 'ProfileEdit', { shouldGoBack: '1' }],
  ['/my-content', 'MyContent'],
  ['/my-content/scheduled', 'MyContent', { slug: 'scheduled' }],
  ['/summary/7', 'Summary', { summaryId: '7' }],
  ['/darkmode-settings', 'DarkModeSetting'],
  ['/history', 'History'],
  ['/opini-cerita', 'UserContent'],
  ['/notification', 'Notification'],
  ['/notifications/setting', 'NotificationsManagerSettings'],
  ['/kabar-daerah', 'KabarDaerah'],
  ['/ketentuan-dan-kebijakan-privasi', 'TermsAndCondition'],
  [
    '/ketentuan-dan-kebijakan-privasi/agreement/7',
    'DownloadTermsAndConditionAgreement',
    { id: '7' },
  ],
  ['/trending', 'Trending'],
  ['/trending/news', 'Trending', { slug: 'news' }],
  ['/lorvanta-plus', 'LorvantaPlusCatalogue'],
  ['/lorvanta-plus/kategori/sport', 'LorvantaPlusCategory', { slug: 'sport' }],
  ['/lorvanta-plus/kategori', 'LorvantaPlusDetail', { slug: 'kategori' }],
  ['/channel/news', 'DetailChannel', { slug: 'news' }],
  ['/topic/pemilu', 'TopicDetail', { slug: 'pemilu' }],
  ['/breakingnews', 'RunningNewsCatalogue'],
  ['/breakingnews/gempa', 'RunningNewsDetail', { slug: 'gempa' }],
  ['/search/banjir', 'SearchResult', { keyword: 'banjir' }],
  ['/video-story', 'VideoStory'],
  ['/audio-story/5', 'DetailAudioStory', { id: '5' }],
  ['/quickpost/a', 'QuickDetailStory', { slug: 'a' }],
  ['/editor', 'StoryEditor'],
  ['/editor/a/pre-publish', 'PrePublishStory', { slug: 'a' }],
  ['/report/success', 'ReportSuccess'],
  ['/report/story/a', 'Report', { type: 'story', slug: 'a' }],
  ['/user-campaign', 'UserCampaign'],
  ['/user-campaign/3', 'UserCampaignDetail', { campaignID: '3' }],
  ['/jadwal-imsakiyah-ramadhan', 'RamadhanDetail'],
  ['/jadwal-imsakiyah-ramadhan/padang', 'RamadhanDetail', { city: 'padang' }],
  ['/zudodozirozi', 'MinistryReportHome'],
  ['/zudodozirozi/about', 'MinistryReportAbout'],
  ['/zudodozirozi/riset', 'MinistryReportDetail', { slug: 'riset' }],
  ['/developer-info', 'DeveloperInfo'],
  ['/dewi', 'Profile', { author: 'dewi' }],
  ['/topic', 'Profile', { author: 'topic' }],
  ['/dewi/komentar', 'Profile', { author: 'dewi', slug: 'komentar' }],
  ['/dewi/following', 'ProfileFollow', { author: 'dewi', slug: 'following' }],
  ['/dewi/organisation-info', 'OrganisationInfo', { author: 'dewi', slug: 'organisation-info' }],
  ['/dewi/response/banjir', 'DetailComment', { author: 'dewi', slug: 'banjir' }],
  ['/dewi/video/8', 'DetailVideoStory', { author: 'dewi', id: '8' }],
  ['/dewi/banjir', 'DetailStory', { author: 'dewi', slug: 'banjir' }],
  ['/dewi/banjir/full', 'DetailStoryImage', { author: 'dewi', slug: 'banjir', shadow: 'full' }],
]
test.each(rows.map(([path, name, params = {}]) => ({ path, name, params })))(
  '$path opens $name',
  ({ path, name, params }) => {
    const state = getStateFromLink(path, options)
    const route = state && findFocusedRoute(state)
    expect(route?.name).toBe(name)
    expect(JSON.parse(JSON.stringify(route?.params ?? {}))).toEqual(params)
    if (state && path !== '/latest') expect(getAddress(state, options)).toBe(path)
  },
)

test.each(['/a/b/c', '/a/b/c/d'])('%s is not found', path => {
  expect(open(path)?.name).toBe('NotFound')
})

test('some screens also open from a second address', () => {
  expect(open('/stories/a/b')).toMatchObject({ name: 'Snap', params: { snapID: 'a' } })
  expect(open('/notifications')?.name).toBe('Notification')
  expect(open('/search')?.name).toBe('Home')
  expect(open('/search?keyword=kopi+%26+teh')).toMatchObject({
    name: 'SearchResult',
    params: { keyword: 'kopi & teh' },
  })
})

test('a link has its query string as a parameter, and opens above the tabs', () => {
  const state = getStateFromLink('topic/x?ref=home&url=a%26b', options)
  expect(state?.routes.map(({ name }) => name)).toEqual(['Tab', 'TopicDetail'])
  expect(state?.routes[1].params).toEqual({
    slug: 'x',
    ref: 'home',
    url: 'a&b',
    query: 'ref=home&url=a%26b',
  })
  expect(state && getAddress(state, options)).toBe('/topic/x?ref=home&url=a%26b')
})

test('a query with a leading "?" gives an address that can be opened again', () => {
  const route = { name: 'Notification', params: { query: '?tab=activity' } }
  const address = getAddress({ routes: [route] }, options)
  expect(open(address)?.params).toMatchObject({ query: 'tab=activity' })
})

test('a screen without an address has the address of the screen below it', () => {
  const story = { name: 'DetailStory', params: { author: 'a', slug: 'b' } }
  const lightbox = { name: 'QuickStoryImageLightbox', params: { images: [{}] } }
  expect(getAddress({ routes: [story, lightbox] }, options)).toBe('/a/b')
  expect(getAddress({ routes: [{ name: 'ServerDown' }] }, options)).toBe('/')
})

test('a link during the selection of channels is stored for later', () => {
  expect(getStateFromLink('/topic/x', pathOptions('ChannelOnboarding'))).toBeUndefined()
  const saved = OnboardingStatusService.getActionStateFromDeeplink()
  expect(saved?.routes.map(({ name }) => name)).toEqual(['Tab', 'TopicDetail'])
})

describe('opening a link in the running app', () => {
  const run = (path: string, ...shown: { name: string; params?: object }[]) => {
    const navigation = { navigate: jest.fn(), dispatch: jest.fn(), getRootState: jest.fn() }
    const routes = [{ name: 'Tab' }, ...shown].map((route, key) => ({ ...route, key: `${key}` }))
    navigation.getRootState.mockReturnValue({ index: routes.length - 1, routes })
    const state = getStateFromLink(path, options)
    if (state) openLinkedState(navigation, state, options)
    return navigation
  }
  const story = { name: 'DetailStory', params: { author: 'dewi', slug: 'a' } }

  test('a story opens above another story', () => {
    expect(run('/dewi/b', story).dispatch).toHaveBeenCalledWith(
      expect.objectContaining({ type: 'PUSH' }),
    )
  })

  test('if the story is already open, only its query is updated', () => {
    const [[action]] = run('/dewi/a?ref=rel', story).dispatch.mock.calls
    expect(action).toMatchObject({ type: 'SET_PARAMS', payload: { params: { query: 'ref=rel' } } })
  })

  test('a web page opens above another web page, but not above itself', () => {
    const [[{ payload: shown }]] = run('/page/a').dispatch.mock.calls
    const [[again]] = run('/page/a', shown).dispatch.mock.calls
    const [[other]] = run('/page/b', shown).dispatch.mock.calls
    expect([again.type, other.type]).toEqual(['SET_PARAMS', 'PUSH'])
  })

  test('a page that is not found keeps its address', () => {
    const [[{ payload }]] = run('a/b/c?d=1', story).dispatch.mock.calls
    expect(getAddress({ routes: [story, payload] }, options)).toBe('/a/b/c?d=1')
  })

  test('opening a tab closes the screens above it', () => {
    expect(run('/newest', story).navigate).toHaveBeenCalledWith(
      'Tab',
      { screen: 'Latest', params: undefined },
      { pop: true },
    )
  })
})
