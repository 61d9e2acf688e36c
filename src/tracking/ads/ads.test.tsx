import { renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { AdsContext, type AdUnitSchedule } from './AdsProvider'
import { constructTargetingArgument } from './constructTargetingArgument'
import { AdName, getAdConfig } from './getAdConfig'
import { useCheckAdsEligibility } from './useCheckAdsEligibility'

jest.mock('@/settings', () => ({
  settings: {
    ...jest.requireActual('@/settings').settings,
    PUBLIC_AD_UNIT_ID: '12',
    RELEASE_STAGE: 'preview',
  },
}))

test('every build but staging shows the real ads', () => {
  expect(getAdConfig(AdName.HOMEPAGE_BANNER)?.adUnitID).toBe(
    '/12/UI3-APPS/UI3-APPS-HOMEPAGE-MARKETING-BANNER',
  )
  expect(getAdConfig(9 as AdName)).toBeNull()
})

const scheduled = (schedule: Partial<AdUnitSchedule>, isOn = true, position = 1) => {
  const entry = { id: '1', adUnitID: 'UI3-APPS/UI3-APPS-HOMEPAGE-MARKETING-BANNER', position }
  const wrapper = ({ children }: { children: ReactNode }) => (
    <AdsContext value={{ adsConfiguration: [{ ...entry, ...schedule }], isScheduled: isOn }}>
      {children}
    </AdsContext>
  )
  const check = () => useCheckAdsEligibility([{ adName: AdName.HOMEPAGE_BANNER }])
  return renderHook(check, { wrapper }).result.current[0].isEligible
}

const [past, future] = [-60, 60].map(minutes =>
  new Date(Date.now() + minutes * 60000).toISOString(),
)

test.each<[string, boolean, Parameters<typeof scheduled>]>([
  ['switched off', false, [{ scheduleType: 'DEACTIVATE_IMMEDIATELY' }]],
  ['switched off at another position', true, [{ scheduleType: 'DEACTIVATE_IMMEDIATELY' }, true, 2]],
  [
    'switched off while the schedule is ignored',
    true,
    [{ scheduleType: 'DEACTIVATE_IMMEDIATELY' }, false],
  ],
  ['scheduled for the past', false, [{ scheduleType: 'SCHEDULE', startAt: past, endAt: past }]],
  ['scheduled for now', true, [{ scheduleType: 'SCHEDULE', startAt: past, endAt: future }]],
  ['scheduled for later', false, [{ scheduleType: 'SCHEDULE', startAt: future, endAt: future }]],
  ['scheduled without an end', true, [{ scheduleType: 'SCHEDULE', startAt: future }]],
])('a slot that is %s is eligible: %p', (_, isEligible, entry) => {
  expect(scheduled(...entry)).toBe(isEligible)
})

test('targeting contains only the given values', () => {
  const targeting = constructTargetingArgument(
    'article',
    '',
    'judul-cerita-21abc',
    0,
    'k',
    null,
    true,
    false,
  )
  expect([...targeting]).toEqual([
    ['page_type', 'article'],
    ['story', '21abc'],
    ['collection', 'k'],
    ['paid_story', 'true'],
  ])
})
