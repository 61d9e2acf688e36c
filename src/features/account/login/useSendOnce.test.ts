import { renderHook } from '@testing-library/react-native'
import { act } from 'react'
import { ConnectionIndicatorHelper } from '@/core/data/ConnectionIndicatorHelper'
import { AccountServiceRejection } from './accountService'
import { useSendOnce } from './useSendOnce'

const lost = new Error('Network request failed')
const rejection = new AccountServiceRejection(500, 'Link sudah tidak berlaku')

test.each<[string, Error[], boolean, boolean, string[]]>([
  ['succeeds if only the response was lost', [lost], true, true, ['done']],
  [
    'succeeds at the next attempt if the lookup failed, too',
    [lost, rejection],
    false,
    true,
    ['failed', 'done'],
  ],
  ['fails if the lost request wasn’t done', [lost, rejection], true, false, ['failed', 'failed']],
  [
    'fails without a lookup if no response was lost',
    [rejection, rejection],
    true,
    true,
    ['failed', 'failed'],
  ],
])('sendOnce %s', async (_name, failures, isConnected, wasDone, ends) => {
  const { result } = renderHook(useSendOnce)
  const seen: string[] = []
  for (const failure of failures) {
    ConnectionIndicatorHelper.isConnected = isConnected || failure === rejection
    await act(() =>
      result.current
        .sendOnce(
          () => Promise.reject(failure),
          async () => wasDone,
        )
        .then(
          () => seen.push('done'),
          () => seen.push('failed'),
        ),
    )
  }
  expect(seen).toEqual(ends)
})
