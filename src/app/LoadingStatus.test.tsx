import { render, screen } from '@testing-library/react-native'
import { Text as ClassicText } from '@/uikit'
import { Text as DefaultText } from '@/uikit2'
import { LoadingStatus } from './LoadingStatus'

test.each([
  ['classic', ClassicText],
  ['default', DefaultText],
])('a page with skeletons of the %s kit is read as loading, without the skeletons', (_, Text) => {
  const page = (placeholder: boolean) => (
    <LoadingStatus>
      <Text placeholder={placeholder}>Judul</Text>
      <Text placeholder={placeholder}>Isi</Text>
    </LoadingStatus>
  )
  const getStatus = () => screen.queryByRole('progressbar', { name: 'Sedang memuat' })
  render(page(true))
  expect(getStatus()?.props.accessibilityLiveRegion).toBe('polite')
  expect(screen.queryByText(/Judul|Isi/)).toBeNull()

  screen.rerender(page(false))
  expect(getStatus()).toBeNull()
  expect(screen.getAllByText(/Judul|Isi/)).toHaveLength(2)

  // Later skeletons must not interrupt the reading.
  screen.rerender(page(true))
  expect(getStatus()?.props.accessibilityLiveRegion).toBe('none')
})
