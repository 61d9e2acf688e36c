import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import type { StoredDocument } from '@/document/engine/types'
import { DisturbingImageCleaner } from '../../pages/classic/DisturbingImageCleaner'
import {
  DisturbingImageContextProvider,
  useDisturbingImageContext,
} from './DisturbingImageContextProvider'
import { extractImagesFromValue } from './extractImagesFromValue'
import { findImageIndex } from './StoryImage'

test('collects the pictures of figures and galleries in the order of the text', () => {
  const image = { id: '1', externalURL: 'a' }
  const figure = (data: object, object = 'block') => ({
    type: 'figure',
    nodes: [{ object, type: 'image', data }],
  })
  const nodes = [
    figure({ image }),
    { type: 'paragraph', nodes: [figure({ image })] },
    figure({}),
    { type: 'gallery' },
    {
      type: 'gallery',
      data: { galleryMedias: [{ media: image, caption: 'Dermaga' }, { media: image }, {}, null] },
    },
    null,
    figure({ image: { ...image, externalURL: 5 } }),
  ]
  const value = { document: { nodes } } as StoredDocument
  const found = extractImagesFromValue(value)
  expect(found).toEqual([
    image,
    { ...image, description: 'Dermaga' },
    { ...image, description: '' },
    { id: '1' },
  ])
  expect(found[0]).toBe(image)
  expect([null, {}, { document: { nodes: 'x' as never } }].flatMap(extractImagesFromValue)).toEqual(
    [],
  )
})

test.each([
  ['the last of two that match', { externalURL: 'a' }, 2],
  ['by its older id', { public_id: 'p' }, 3],
  ['not by fields that both lack', { public_id: 'q', externalURL: null }, 0],
  ['the first when unknown', { id: 'x' }, 0],
])('finds a picture in the list: %s', (_name, image, index) => {
  const images = [{ id: '1' }, { externalURL: 'a' }, { externalURL: 'a' }, { public_id: 'p' }, {}]
  expect(findImageIndex(images, image)).toBe(index)
  expect(findImageIndex(undefined, image)).toBe(0)
})

function BlurredImages() {
  const disturbingImages = useDisturbingImageContext()
  const blurAll = () => {
    for (const id of ['1', '2', '3']) disturbingImages.setImageBlurId('s', id)
  }
  const blurred = ['1', '2', '3', '4'].filter(id => disturbingImages.getImageBlurStatus('s', id))
  return (
    <>
      <Text onPress={blurAll}>blur</Text>
      <Text onPress={() => disturbingImages.removeImageBlurId('s', '2')}>show 2</Text>
      <Text onPress={() => disturbingImages.removeImageBlurId('s', '4')}>show 4</Text>
      <Text testID="blurred">{blurred.join()}</Text>
    </>
  )
}

test('pictures stay blurred, and revealed pictures stay revealed, until the story closes', () => {
  const page = (isOpen: boolean) => (
    <DisturbingImageContextProvider>
      <BlurredImages />
      {isOpen && <DisturbingImageCleaner storyId="s" />}
    </DisturbingImageContextProvider>
  )
  const press = (name: string) => fireEvent.press(screen.getByText(name))
  render(page(true))
  press('blur')
  expect(screen.getByTestId('blurred')).toHaveTextContent('1,2,3')
  press('show 2')
  press('show 4')
  press('blur')
  expect(screen.getByTestId('blurred')).toHaveTextContent('1,3')
  screen.rerender(page(false))
  expect(screen.getByTestId('blurred')).toHaveTextContent('')
})
