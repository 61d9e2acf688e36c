import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Text } from 'react-native'
import { ImagePickerError, imagePicker } from '@/platform/imagePicker'
import { permissions } from '@/platform/permissions'
import { ImagePickerModal } from './useImagePicker'

// The first test also loads React Native's modal and scroll view, which takes long on a busy machine.
jest.setTimeout(60_000)

const options = { maxWidth: 300, onCameraMaxWidth: 2048, saveToPhotos: true }

async function choose(source: string) {
  const handlers = { onImageChoosen: jest.fn(), onError: jest.fn() }
  await render(
    <ImagePickerModal options={options} {...handlers}>
      {open => <Text onPress={open}>Pilih</Text>}
    </ImagePickerModal>,
  )
  await fireEvent.press(screen.getByText('Pilih'))
  await fireEvent.press(screen.getByText(source))
  return handlers
}

afterEach(() => jest.restoreAllMocks())

test('the camera has its own maximum size, and missing details of the photo get defaults', async () => {
  jest.spyOn(permissions, 'request').mockResolvedValue('granted')
  const camera = jest
    .spyOn(imagePicker, 'fromCamera')
    .mockResolvedValue({ uri: 'file:a', width: 1, height: 1, mimeType: 'image/jpg' })
  const { onImageChoosen } = await choose('Take Photo...')
  await waitFor(() => expect(onImageChoosen).toHaveBeenCalled())
  expect(camera.mock.calls[0][0]).toMatchObject({ maxWidth: 2048, savesToPhotos: true })
  expect(onImageChoosen.mock.calls[0][0]).toMatchObject({
    type: 'image/jpeg',
    fileName: 'Untitled Image',
    fileSize: 0,
  })
})

test.each(['Take Photo...', 'Choose from Library...'])(
  'a second tap on "%s" opens no second picker, but the next dialog does',
  async source => {
    jest.spyOn(permissions, 'request').mockResolvedValue('granted')
    const pick = jest.fn(() => new Promise<null>(() => {}))
    jest.spyOn(imagePicker, 'fromCamera').mockImplementation(pick)
    jest.spyOn(imagePicker, 'fromLibrary').mockImplementation(pick)
    await choose(source)
    await fireEvent.press(screen.getByText(source))
    // Lets the permissions' requests resolve.
    await act(async () => {})
    expect(pick).toHaveBeenCalledTimes(1)
    await fireEvent.press(screen.getByText('Cancel'))
    await fireEvent.press(screen.getByText('Pilih'))
    await fireEvent.press(screen.getByText(source))
    await waitFor(() => expect(pick).toHaveBeenCalledTimes(2))
  },
)

test.each([
  ['permission', 'denied', 'Permissions is not granted'],
  ['camera_unavailable', undefined, 'Camera is unavailable'],
  ['others', 'No album', 'No album'],
  ['others', undefined, 'Failed on pick image'],
])('the error %s (%s) is shown as %j', async (code, message, shown) => {
  jest.spyOn(imagePicker, 'fromLibrary').mockRejectedValue(new ImagePickerError(code, message))
  const { onError } = await choose('Choose from Library...')
  await waitFor(() => expect(onError).toHaveBeenCalledWith(new Error(shown)))
})
