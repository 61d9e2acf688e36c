import { act, render, screen } from '@testing-library/react-native'
import { useLayoutEffect, useState } from 'react'
import { PatientScrollView } from './PatientScrollView'

const log: string[] = []

const scroll = (y: number) =>
  screen.getByTestId('list').props.onScroll({ nativeEvent: { contentOffset: { y } } })

function Rows({ from }: { from: number }) {
  // The reader scrolls on while these are being drawn.
  if (from === 100) for (const y of [200, 300]) scroll(y)
  useLayoutEffect(() => {
    log.push(`drawn ${from}`)
  })
  return null
}

function List() {
  const [from, setFrom] = useState(0)
  return (
    <PatientScrollView
      testID="list"
      onScroll={({ nativeEvent }) => {
        log.push(`told ${nativeEvent.contentOffset.y}`)
        setFrom(nativeEvent.contentOffset.y)
      }}
    >
      <Rows from={from} />
    </PatientScrollView>
  )
}

it('tells a list that draws of no scrolling, and then of the latest', () => {
  render(<List />)
  act(() => scroll(100))
  expect(log).toEqual(['drawn 0', 'told 100', 'drawn 100', 'told 300', 'drawn 300'])
})
