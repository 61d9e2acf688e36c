/*
 * Holds the state of a file question: the upload's progress, the chosen file's name and the
 * alerts. The answer itself is passed to the form through `onChange`, first as the uploaded URL
 * and later as an empty text if the file is cleared.
 */
import { useState } from 'react'
import { useAlert } from '@/shell/alerts/first'
import { useTrackerConsumer } from '@/tracking/TrackerProvider'
import { FormInputLimits } from './FormInputLimits'
import type { TemplateProps } from './templates'
import { type FormFile, uploadFormFile, WRONG_FILE_TYPE } from './uploadFormFile'

export type FileAnswer = ReturnType<typeof useFileAnswer>

/** Uploads a chosen file and stores its URL as the question's answer. */
export function useFileAnswer({ question, onChange, onUploading }: TemplateProps) {
  const { triggerAlert } = useAlert()
  const tracker = useTrackerConsumer()
  const [state, setState] = useState<'IDLE' | 'UPLOADING' | 'WRONG_TYPE'>('IDLE')
  const [fileName, setFileName] = useState('')
  const showError = (message: string) =>
    triggerAlert({ message, variant: 'danger', position: 'sticky' })

  const upload = async (file: FormFile, size: number, onError?: (error: Error) => void) => {
    // This check comes before `onUploading(true)`, so a file that is too large never marks the
    // form as uploading.
    if (size > FormInputLimits.MAX_FILE_BYTES) return showError('Ukuran file terlalu besar')
    setState('UPLOADING')
    onUploading(true)
    await uploadFormFile(question, file, tracker).then(
      url => {
        setState('IDLE')
        setFileName(file.fileName)
        onChange(question.id, url)
        triggerAlert({
          message: 'Berhasil mengupload file',
          variant: 'success',
          position: 'sticky',
        })
      },
      (error: Error) => {
        // A failed upload leaves the previous file name and answer in place. Only a wrong type
        // gets a state of its own.
        setState(error.message === WRONG_FILE_TYPE ? 'WRONG_TYPE' : 'IDLE')
        onError?.(error)
        showError('Gagal mengupload file')
      },
    )
    // Reached after a failure as well, because the handler above takes the rejection. Without this
    // call the form would go on counting the upload as running.
    onUploading(false)
  }
  const clear = () => {
    setFileName('')
    onChange(question.id, '')
  }
  return { state, fileName, upload, clear, showError }
}
