import { getHeaderSlug, getHeaderType } from './headerType'

test.each([
  ['Home', 'HOME'],
  ['DetailStory', 'DETAIL_STORY'],
  ['PhoneNumberSettingVerifyOtp', 'PHONE_NUMBER_SETTING_VERIFY_OTP'],
  ['AbTestDev', 'ABTEST_DEV'],
  ['PromotedTopic', 'PROMOTED_TOPIC'],
  ['TopicDetail', 'TOPIC'],
])('%s has the header %s', (screenName, type) => {
  expect(getHeaderType(screenName)).toBe(type)
})

test.each([
  [{ slug: 'a', author: 'b' }, 'a'],
  [{ slug: '', author: 'b' }, 'b'],
  [{ 0: 'pilihan' }, 'pilihan'],
  [undefined, undefined],
])('the header for %j uses the slug %s', (params, slug) => {
  expect(getHeaderSlug(params)).toBe(slug)
})
