import { ActivityIndicator } from 'react-native'
import type { ChosenImage } from '@/shell/imagePicker/chosenImage'
import { ImagePickerModal } from '@/shell/imagePicker/useImagePicker'
import { t } from '@/shell/texts'
import { Button, colors, Text, View } from '@/uikit'
import type { PictureKind } from './profileForm'

interface Props {
  kind: PictureKind
  isBusy?: boolean
  onImageChoose: (image: ChosenImage, kind: PictureKind) => void
}

const pictures = {
  coverPicture: {
    label: t('profile:upload-image-cover', 'Unggah Gambar Sampul'),
    size: { maxWidth: 640, maxHeight: 480 },
  },
  profilePicture: {
    label: t('profile:upload-image-profile', 'Unggah Foto Profil'),
    size: { maxWidth: 300, maxHeight: 300 },
  },
}

export function PictureButton({ kind, isBusy, onImageChoose }: Props) {
  const { label, size } = pictures[kind]
  return (
    <ImagePickerModal
      options={{ ...size, mediaType: 'photo', includeBase64: true, saveToPhotos: true }}
      onImageChoosen={image => onImageChoose(image, kind)}
    >
      {open => (
        <Button size="small" variant="primary" qaTag="btn-upload" disabled={isBusy} onClick={open}>
          <View flexDirection="row" flexAlignItems="center" style={{ gap: 8 }}>
            <Text size="small" fontWeight="medium" color="white">
              {label}
            </Text>
            {isBusy && <ActivityIndicator size="small" color={colors.white} />}
          </View>
        </Button>
      )}
    </ImagePickerModal>
  )
}
