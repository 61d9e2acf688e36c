import { fireEvent, render, screen } from '@testing-library/react-native'
import { LoadMoreView } from './LoadMoreView'

it.each<[Parameters<typeof LoadMoreView>[0], string]>([
  [{ type: 'TIMELINE', children: 'Otomotif' }, 'Update Lainnya dari Otomotif'],
  [{ type: 'NEXT', children: '' }, 'Tampilkan lebih banyak'],
  [{ type: 'NEXT', children: 'Tampilkan topik lain' }, 'Tampilkan topik lain'],
  [{ type: 'LOADER' }, 'Sedang memuat...'],
  [{ type: 'END', children: 'ignored' }, 'Semua konten sudah ditampilkan'],
  [{}, 'Semua konten sudah ditampilkan'],
])('renders %j as "%s"', (props, text) => {
  render(<LoadMoreView {...props} />)
  expect(screen.getByText(text)).toBeOnTheScreen()
})

it('calls onClick for the next page', () => {
  const onClick = jest.fn()
  render(<LoadMoreView type="NEXT" onClick={onClick} />)
  fireEvent.press(screen.getByText('Tampilkan lebih banyak'))
  expect(onClick).toHaveBeenCalledTimes(1)
})
