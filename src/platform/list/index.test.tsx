import { FlashList } from '@shopify/flash-list'
import { act, render } from '@testing-library/react-native'
import { Suspense, startTransition, use, useState } from 'react'
import { RecyclingList } from '.'

jest.mock('@shopify/flash-list', () => ({ FlashList: jest.fn(() => null) }))

const never = new Promise<void>(() => {})

const Waiting = () => use(never) as undefined

let show: (rows: string[]) => void

function Page() {
  const [rows, setRows] = useState(['a', 'b'])
  show = setRows
  return (
    <Suspense>
      <RecyclingList data={rows} renderItem={() => null} />
      {rows.length > 2 && <Waiting />}
    </Suspense>
  )
}

test('a list that is drawn again has the rows that it saw in a drawing which was thrown away', async () => {
  render(<Page />)
  const shown = jest.mocked(FlashList).mock.lastCall?.[0].data
  expect(shown).toEqual(['a', 'b'])
  await act(async () => startTransition(() => show(['a', 'b', 'c'])))
  expect(shown).toEqual(['a', 'b', 'c'])
})
