import { fireEvent, render, screen } from '@testing-library/react-native'
import { links } from '@/platform/links'
import { SpotlightView } from './SpotlightView'

test.each([
  ['https://mitra.test/program', true],
  ['mailto:halo@mitra.test', true],
  ['market://details?id=test', false],
  ['intent://mitra.test#Intent;scheme=bayar;end', false],
])('a logo for %s opens it: %s', (url, isOpened) => {
  const openURL = jest.spyOn(links, 'openURL').mockReset().mockResolvedValue()
  render(<SpotlightView description="Mitra" logos={[{ label: 'Satu', url }]} />)
  fireEvent.press(screen.getByText('Satu'))
  expect(openURL.mock.calls).toEqual(isOpened ? [[url]] : [])
})
