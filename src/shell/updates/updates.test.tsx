import { act, render } from '@testing-library/react-native'
import { keyValues } from '@/platform/keyValues'
import { SyncStatus } from '@/platform/overTheAir/types'
import { CodepushDownloadIndicator } from './CodepushDownloadIndicator'
import { CodepushStatusSingleton } from './CodepushStatusSingleton'
import { nextReminder, type ReminderRecord } from './nextReminder'

jest.mock('@/platform/overTheAir', () => jest.requireActual('@/platform/overTheAir/types'))

const today = '2025-03-20'

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(`${today}T10:00:00`) })
  for (const key of keyValues.keys()) keyValues.remove(key)
})
afterEach(() => jest.useRealTimers())

test.each<[ReminderRecord, ReminderRecord['count'] | null]>([
  [{}, 1],
  [{ lastUpdated: '2025-03-19', count: 1 }, 2],
  [{ lastUpdated: '2025-03-19', count: 2 }, 3],
  [{ lastUpdated: today, count: 1 }, null],
  [{ lastUpdated: '20/03/2025', count: 1 }, null],
  [{ lastUpdated: '2025-03-19', count: 3 }, null],
  [{ lastUpdated: '2025-03-06', count: 3 }, null],
  [{ lastUpdated: '05/03/2025', count: 3 }, 1],
  [{ lastUpdated: '2025-01-01' }, null],
])('after %j the next reminder is number %p', (record, count) => {
  expect(nextReminder(record, today)).toEqual(count && { lastUpdated: today, count })
})

test('the indicator shows each status of the update service, beginning with the last one', () => {
  CodepushStatusSingleton.setStatus(SyncStatus.UP_TO_DATE)
  const screen = render(<CodepushDownloadIndicator />)
  const expectLine = (message: string) =>
    expect(screen.getByText(`Codepush status: ${message}`)).toBeTruthy()
  expectLine('Your application is up-to-date.')
  act(() => CodepushStatusSingleton.setStatus(SyncStatus.DOWNLOADING_PACKAGE))
  expectLine('Your application is up-to-date.')
  act(() => CodepushStatusSingleton.setDownloadProgress({ receivedBytes: 50, totalBytes: 200 }))
  expectLine('Downloading update: 25%.')
  act(() => CodepushStatusSingleton.setDownloadProgress({ receivedBytes: 198, totalBytes: 200 }))
  expectLine('Download complete, waiting next restart to apply updates.')
})
