import { useLayoutEffect, useRef, useState } from 'react'
import type { CurrentUser } from '@/core/data/types'
import type { Alert } from '@/shell/alerts/useBanner'
import { type ChosenImage, IMAGE_RESOLUTION_TOO_HIGH_ERROR } from '@/shell/imagePicker/chosenImage'
import { t } from '@/shell/texts'
import {
  findImageError,
  findTextErrors,
  type PictureKind,
  type ProfileForm,
  type TextField,
  toProfileForm,
} from './profileForm'
import { useMediaHandler } from './useMediaHandler'

/** What the reader has entered and what is wrong with it. A later change of the user resets nothing. */
export function useProfileForm(user: CurrentUser, alert: Pick<Alert, 'triggerAlert'>) {
  const create = useMediaHandler()
  const [form, setForm] = useState(() => toProfileForm(user))
  const [errorMessages, setErrorMessages] = useState<
    Partial<Record<TextField | PictureKind, string>>
  >({})
  const [isHasError, setIsHasError] = useState(true)
  // The reader may go on typing while a picture is uploaded.
  const latest = useRef(form)
  useLayoutEffect(() => {
    latest.current = form
  })

  const change = (changes: Partial<ProfileForm>) => setForm(before => ({ ...before, ...changes }))

  /** Answers whether the texts may be saved. */
  function validateForm() {
    const errors = findTextErrors(latest.current)
    const isValid = !Object.values(errors).some(Boolean)
    setErrorMessages(errors)
    setIsHasError(!isValid)
    return isValid
  }

  function showModalErrorUploadImage(error: Error) {
    const message = error.message?.includes('Image resolution is too big')
      ? IMAGE_RESOLUTION_TOO_HIGH_ERROR
      : t('common:failed-to-upload-image', 'Gagal mengupload gambar, silahkan coba lagi')
    alert.triggerAlert({ message, variant: 'danger', position: 'sticky' })
  }

  async function onImageChoose(image: ChosenImage, kind: PictureKind) {
    const error = findImageError(image)
    setErrorMessages(before => ({ ...before, [kind]: error }))
    if (error || !image.data) return
    await create(`data:${image.type};base64,${image.data}`, image.fileName).then(media => {
      change({ [kind]: media.externalURL, [`${kind}MediaID`]: media.id })
      validateForm()
    }, showModalErrorUploadImage)
  }

  return { form, errorMessages, isHasError, change, validateForm, onImageChoose }
}
