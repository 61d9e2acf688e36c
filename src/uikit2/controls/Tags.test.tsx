import { fireEvent, render, screen } from '@testing-library/react-native'
import { colors } from '../primitives/colors'
import { Tags, type TagsProps } from './Tags'

it.each<[TagsProps, string, string | undefined]>([
  [{}, colors.blue70, colors.blue5],
  [{ variant: 'primary' }, colors.white, colors.gray80],
  [
    {
      variant: 'custom',
      tagStyling: { backgroundHexColor: '#112233', contentHexColor: '#AABBCC' },
    },
    '#AABBCC',
    '#112233',
  ],
  [{ variant: 'custom', tagStyling: { backgroundHexColor: '#123' } }, colors.gray80, undefined],
])('colours %j', (props, color, backgroundColor) => {
  render(<Tags title="Pemilu" qaTag="tag" {...props} />)
  expect(screen.getByTestId('label-tag')).toHaveStyle({ color })
  expect(screen.getByTestId('content-tag')).toHaveStyle({ backgroundColor, minHeight: 36 })
})

it('can be pressed when it has a buttonConfig', () => {
  const onClick = jest.fn()
  render(<Tags title="Pemilu" buttonConfig={{ onClick }} />)
  fireEvent.press(screen.getByText('Pemilu'))
  expect(onClick).toHaveBeenCalledTimes(1)
})
