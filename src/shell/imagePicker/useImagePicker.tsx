import { type ReactNode, useRef, useState } from 'react'
import { ImagePickerError, imagePicker, type PickedImage } from '@/platform/imagePicker'
import { permissions } from '@/platform/permissions'
import { Button, ModalCard, View } from '@/uikit'
import { useAlert } from '../alerts/first'
import { t } from '../texts'
import { type ChosenImage, toChosenImage } from './chosenImage'
import { getCameraOptions, getImageLibraryOptions, type PickerOptions } from './pickerOptions'

interface Props {
  options: PickerOptions
  /** Check the picture's type and size in this callback: `useImagePicker` accepts all pictures. */
  onImageChoosen: (image: ChosenImage) => void
  /** The error has already been shown to the reader. */
  onError?: (error: Error) => void
  title?: string
}

/** A dialog to take a photo or choose a picture from the gallery, and the function that opens it. */
export function useImagePicker({ options, onImageChoosen, onError, title }: Props) {
  const { triggerAlert } = useAlert()
  const [isOpen, setIsOpen] = useState(false)
  const close = () => setIsOpen(false)

  const take = (picking: Promise<PickedImage | null>) =>
    picking.finally(close).then(
      image => image && onImageChoosen(toChosenImage(image)),
      (error: ImagePickerError) => {
        const message = errorMessage(error.code, error.message)
        triggerAlert({ message, variant: 'danger', position: 'sticky' })
        onError?.(new Error(message))
      },
    )
  /**
   * Ignores taps while the camera or the gallery is opening, which takes long on a slow phone. `react-native-image-picker`
   * keeps only the newest callback. With two open pickers it would be called twice, which crashes React Native.
   */
  const isPicking = useRef(false)
  const pickOnce = (pick: () => Promise<unknown>) => {
    if (isPicking.current) return
    isPicking.current = true
    pick().finally(() => {
      isPicking.current = false
    })
  }
  const open = () => {
    isPicking.current = false
    setIsOpen(true)
  }
  const takePhoto = async () => {
    const statuses = [await permissions.request('camera'), await permissions.request('storage')]
    // If a permission is blocked, Android shows no dialog. Without this error the reader's press would have no effect.
    if (statuses.includes('blocked'))
      return take(Promise.reject(new ImagePickerError('permission')))
    if (statuses.some(status => status !== 'granted')) return
    return take(imagePicker.fromCamera(getCameraOptions(options)))
  }
  const chooseFromLibrary = () => take(imagePicker.fromLibrary(getImageLibraryOptions(options)))

  const dialog = isOpen && (
    <ModalCard
      width="90%"
      height="250"
      title={title || t('common:upload-image', 'Upload Gambar')}
      onClose={close}
      actions={{ cancel: { text: t('editor:cancel', 'Cancel'), onClick: close } }}
    >
      <View width="100%" style={{ gap: 10 }}>
        <Button block variant="text" onClick={() => pickOnce(takePhoto)}>
          Take Photo...
        </Button>
        <Button block variant="text" onClick={() => pickOnce(chooseFromLibrary)}>
          Choose from Library...
        </Button>
      </View>
    </ModalCard>
  )
  return [dialog, open] as const
}

export function ImagePickerModal({
  children,
  ...props
}: Props & { children: (open: () => void) => ReactNode }) {
  const [dialog, open] = useImagePicker(props)
  return (
    <>
      {children(open)}
      {dialog}
    </>
  )
}

function errorMessage(code?: string, message?: string) {
  if (code === 'camera_unavailable') return 'Camera is unavailable'
  if (code === 'permission') return 'Permissions is not granted'
  return message || 'Failed on pick image'
}
