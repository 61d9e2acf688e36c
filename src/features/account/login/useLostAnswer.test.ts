import { renderHook } from '@testing-library/react-native'
import { act } from 'react'
import { ConnectionIndicatorHelper } from '@/core/data/ConnectionIndicatorHelper'
import { AccountRefusal } from './accountService'
import { useLostAnswer } from './useLostAnswer'

const lost = new Error('Network request failed')
const refusal = new AccountRefusal(500, 'Link sudah tidak berlaku')

test.each<[string, Error[], boolean, boolean, string[]]>([
  ['that was done is done', [lost], true, true, ['done']],
  ['that was done is done at the next try', [lost, refusal], false, true, ['failed', 'done']],
  ['that wasn’t done fails', [lost, refusal], true, false, ['failed', 'failed']],
  ['that was refused from the start fails', [refusal, refusal], true, true, ['failed', 'failed']],
])('a write without an answer %s', async (_name, failures, isConnected, wasDone, ends) => {
  const { result } = renderHook(useLostAnswer)
  const seen: string[] = []
  for (const failure of failures) {
    ConnectionIndicatorHelper.isConnected = isConnected || failure === refusal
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
