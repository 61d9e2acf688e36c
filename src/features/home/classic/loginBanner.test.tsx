import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native'
import { getString, removeItem, setString } from '@/core/data/store'
import { type BannerType, type BannerUser, chooseBanner } from './chooseBanner'
import { getProfileMeterColor } from './getProfileMeterColor'
import { LoginStateBannerCard } from './LoginStateBannerCard'
import { startLongTimer } from './startLongTimer'
import { useBannerVisibility } from './useBannerVisibility'

const completeAccount = {
  email: 'a@b.example',
  phone: '62811',
  emailVerified: true,
  phoneVerified: true,
}

test.each<[BannerUser | null, BannerType | undefined]>([
  [null, 'login'],
  [{ ...completeAccount, email: null }, 'add-email'],
  [{ ...completeAccount, phone: '' }, 'add-phone-number'],
  [{ ...completeAccount, emailVerified: false }, 'verification-email'],
  [{ ...completeAccount, phoneVerified: false }, 'verification-phone-number'],
  [{ ...completeAccount, profileMeter: 79 }, 'profile-meters'],
  [{ ...completeAccount, profileMeter: 80 }, undefined],
  [{ ...completeAccount, emailVerified: false, phoneVerified: false }, undefined],
  [{}, undefined],
])('%j gets the banner %s', (user, type) => {
  expect(chooseBanner(user)).toBe(type)
})

test.each([
  [40, 'red'],
  [41, 'orange'],
  [79, 'orange'],
  [80, 'green'],
])('a profile of %i per cent is %s', (percentage, color) => {
  expect(getProfileMeterColor(percentage)).toBe(color)
})

test('the card shows how complete the profile is, with a button to complete it', () => {
  const onEditProfile = jest.fn()
  render(
    <LoginStateBannerCard banner={{ type: 'profile-meters', profileMeter: 45, onEditProfile }} />,
  )
  expect(screen.getByText('Kelengkapan profil 45%')).toBeTruthy()
  fireEvent.press(screen.getByText('Lengkapi Sekarang'))
  expect(onEditProfile).toHaveBeenCalledTimes(1)
})

const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString()

function renderForSession(token: string, expiresAt = inDays(1)) {
  setString('access_token', token)
  setString('expires_at', expiresAt)
  const hook = renderHook(useBannerVisibility, {
    initialProps: completeAccount as BannerUser | null,
  })
  return {
    ...hook,
    close: () => act(() => hook.result.current.close()),
    waitForVisibility: (isVisible: boolean) =>
      waitFor(() => expect(hook.result.current.isVisible).toBe(isVisible)),
  }
}

beforeEach(() => {
  for (const key of ['access_token', 'banner_visible', 'prev_access_token']) removeItem(key)
})

test('a closed banner is visible again in another session, and the token isn’t stored with it', async () => {
  const first = renderForSession('rahasia-1')
  await first.waitForVisibility(true)
  await first.close()
  expect(first.result.current.isVisible).toBe(false)
  expect(getString('prev_access_token')).toMatch(/^[\da-f]{64}$/)
  first.unmount()

  const again = renderForSession('rahasia-1')
  await act(() => new Promise(resolve => setTimeout(resolve, 50)))
  expect(again.result.current.isVisible).toBe(false)
  again.unmount()
  await renderForSession('rahasia-2').waitForVisibility(true)
})

test('a closed banner is visible again when the session expires, and for a guest', async () => {
  const { waitForVisibility, close, rerender } = renderForSession('t', inDays(0.000005))
  await waitForVisibility(true)
  await close()
  await waitForVisibility(true)

  setString('expires_at', inDays(1))
  await close()
  removeItem('access_token')
  rerender(null)
  await waitForVisibility(true)
  expect(getString('banner_visible')).toBe('')
})

test('a delay that is too long for a browser’s timer works', () => {
  jest.useFakeTimers()
  const callback = jest.fn()
  const month = 30 * 86_400_000
  startLongTimer(callback, month)
  jest.advanceTimersByTime(month - 1)
  expect(callback).not.toHaveBeenCalled()
  jest.advanceTimersByTime(1)
  expect(callback).toHaveBeenCalledTimes(1)
  startLongTimer(callback, month)()
  startLongTimer(callback, Number.NaN)
  jest.advanceTimersByTime(2 * month)
  expect(callback).toHaveBeenCalledTimes(2)
  jest.useRealTimers()
})
