import { useState } from 'react'
import { type ImagePickerOptions, imagePicker, type PickedImage } from '@/platform/imagePicker'
import { permissions } from '@/platform/permissions'
import { Button } from '@/uikit/controls/buttons/Button'
import { ModalCard } from '@/uikit/controls/modals/ModalCard'
import { View } from '@/uikit/core/primitives/View'
import { useAlert } from './alerts/first'
import { t } from './texts'

export interface ChosenImage extends PickedImage {
  fileName: string
  mimeType: string
  fileSize: number
}

interface Props {
  options: ImagePickerOptions
  onImageChoosen: (image: ChosenImage) => void
}

/** A dialog that gets a picture from the camera or the album, and what opens it. */
export function useImagePicker({ options, onImageChoosen }: Props) {
  const { triggerAlert } = useAlert()
  const [isOpen, setIsOpen] = useState(false)
  const close = () => setIsOpen(false)

  const take = (picking: Promise<PickedImage | null>) =>
    picking.finally(close).then(
      image => image && onImageChoosen(complete(image)),
      (error: Error) => {
        const message = error.message || 'Failed on pick image'
        triggerAlert({ message, variant: 'danger', position: 'sticky' })
      },
    )
  const takePhoto = async () => {
    const answers = [await permissions.request('camera'), await permissions.request('storage')]
    if (answers.every(answer => answer === 'granted')) take(imagePicker.fromCamera(options))
  }

  const dialog = isOpen && (
    <ModalCard
      height="250"
      title={t('common:upload-image', 'Upload Gambar')}
      onClose={close}
      actions={{ cancel: { text: t('editor:cancel', 'Cancel'), onClick: close } }}
    >
      <View width="100%" style={{ gap: 10 }}>
        <Button block variant="text" onClick={takePhoto}>
          Take Photo...
        </Button>
        <Button block variant="text" onClick={() => take(imagePicker.fromLibrary(options))}>
          Choose from Library...
        </Button>
      </View>
    </ModalCard>
  )
  return [dialog, () => setIsOpen(true)] as const
}

const complete = ({ fileName, mimeType, fileSize = 0, ...image }: PickedImage): ChosenImage => ({
  ...image,
  fileSize,
  fileName: fileName || 'Untitled Image',
  mimeType: !mimeType || mimeType === 'image/jpg' ? 'image/jpeg' : mimeType,
})
