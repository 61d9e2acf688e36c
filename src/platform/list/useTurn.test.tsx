import { render, screen } from '@testing-library/react-native'
import { Profiler, useLayoutEffect, useState } from 'react'
import { Text } from 'react-native'
import { useTurn } from './useTurn'

function Item({ name, onDrawn }: { name: string; onDrawn?: () => void }) {
  const isDrawn = useTurn(name === 'first')
  useLayoutEffect(() => {
    if (isDrawn) onDrawn?.()
  }, [isDrawn, onDrawn])
  return isDrawn && <Text>{name}</Text>
}

it('draws one after another', () => {
  const counts: number[] = []
  let drawn = 0
  const count = () => drawn++
  render(
    <Profiler id="" onRender={() => counts.push(drawn)}>
      {['first', 'b', 'c', 'd'].map(name => (
        <Item key={name} name={name} onDrawn={count} />
      ))}
    </Profiler>,
  )
  expect(counts).toEqual([1, 2, 3, 4])
})

function Page() {
  const [hasSecond, setHasSecond] = useState(true)
  return (
    <>
      <Item name="a" onDrawn={() => setHasSecond(false)} />
      {hasSecond && <Item name="b" />}
      <Item name="c" />
    </>
  )
}

it('goes on when the next one has gone before it was drawn', () => {
  render(<Page />)
  expect(screen.getByText('a')).toBeTruthy()
  expect(screen.getByText('c')).toBeTruthy()
})
