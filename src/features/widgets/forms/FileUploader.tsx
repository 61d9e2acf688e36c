import { crashReporter } from '@/platform/crashReporter'
import { documentPicker } from '@/platform/documentPicker'
import { useImagePicker } from '@/shell/imagePicker/useImagePicker'
import { Button, FieldLabel, Text, View } from '@/uikit'
import type { TemplateProps } from './templates'
import { type FileAnswer, useFileAnswer } from './useFileAnswer'

/** The file extensions that the error message lists. Which files are accepted is decided by the upload service. */
const extensions: Record<string, string | undefined> = {
  DOCUMENT: '.doc,.docx',
  PRESENTATION: '.ppt,.pptx',
  SPREADSHEET: '.csv,.xls,.xlsx',
  PDF: '.pdf',
  IMAGE: '.gif,.jpg,.jpeg,.png',
}

/** A question whose answer is a file. */
export function FileUploader(props: TemplateProps) {
  const { title, description, isRequired, addOns } = props.question
  const answer = useFileAnswer(props)
  const fileType = addOns?.fileType ?? ''
  const UploadButton = fileType === 'IMAGE' ? ImageUploadButton : NonImageUploadButton
  const errorText =
    answer.state === 'WRONG_TYPE'
      ? `Terjadi kesalahan, pastikan file berjenis: ${extensions[fileType] ?? ''}`
      : props.errorText
  return (
    <View flexAlignItems="flex-start" style={{ gap: 6 }}>
      <FieldLabel
        label={title ?? ''}
        required={Boolean(isRequired)}
        helperText={description || undefined}
      />
      {answer.fileName ? (
        <FileNameWithClearButton fileName={answer.fileName} handleClear={answer.clear} />
      ) : (
        <UploadButton answer={answer} />
      )}
      {errorText ? (
        <Text size="small" color="red">
          {errorText}
        </Text>
      ) : null}
    </View>
  )
}

function ImageUploadButton({ answer }: { answer: FileAnswer }) {
  const [dialog, open] = useImagePicker({
    options: { mediaType: 'photo', saveToPhotos: true, maxWidth: 300, maxHeight: 300 },
    onImageChoosen({ uri, fileName, type: mimeType, fileSize }) {
      if (!uri) return answer.showError('Gagal memuat gambar, silahkan ulangi lagi')
      answer.upload({ uri, fileName, mimeType }, fileSize, error =>
        crashReporter.exception(error, { level: 'error' }),
      )
    },
  })
  return (
    <>
      {dialog}
      <AddFileButton answer={answer} onClick={open} />
    </>
  )
}

function NonImageUploadButton({ answer }: { answer: FileAnswer }) {
  const pick = () =>
    documentPicker.pick().then(
      file => {
        if (!file) return
        const { uri, name, mimeType, size } = file
        if (!uri || !size) return answer.showError('File tidak didukung')
        return answer.upload({ uri, fileName: name || 'untitled-file', mimeType }, size)
      },
      () => answer.showError('Gagal mengupload file'),
    )
  return <AddFileButton answer={answer} onClick={pick} />
}

const AddFileButton = ({ answer, onClick }: { answer: FileAnswer; onClick: () => void }) => (
  <Button size="small" icon="upload" disabled={answer.state === 'UPLOADING'} onClick={onClick}>
    {answer.state === 'UPLOADING' ? 'Uploading...' : 'Add File (max. 10 MB)'}
  </Button>
)

const FileNameWithClearButton = (props: { fileName: string; handleClear: () => void }) => (
  <View flexDirection="row" flexAlignItems="center" style={{ maxWidth: 147, gap: 20 }}>
    <Text color="blue" numberOfLines={1} style={{ flexShrink: 1 }}>
      {props.fileName}
    </Text>
    <Button
      variant="text"
      size="x-small"
      icon="close"
      noPadding
      qaTag="btn-clear-file"
      onClick={props.handleClear}
    />
  </View>
)
