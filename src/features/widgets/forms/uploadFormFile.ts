/*
 * Sends one file to the form upload host with the reader's access token. The result is either a
 * URL or a rejection, whose message separates a wrong file type from other failures.
 */
import { AuthHelper, type SessionTracker } from '@/core/data/AuthHelper'
import type { FormQuestion } from '@/core/data/types'
import { withDeadline } from '@/core/data/withDeadline'
import { files } from '@/platform/files'
import { settings } from '@/settings'

export interface FormFile {
  uri: string
  fileName: string
  mimeType: string
}

/**
 * `useFileAnswer` compares the error's message with this text, so both must use the constant.
 */
export const WRONG_FILE_TYPE = 'Wrong filetype'

/** Ten megabytes take long on a slow connection. */
const TIMEOUT = 10 * 60_000

/** Uploads the file for a question. Resolves to its URL. */
export async function uploadFormFile(
  question: Pick<FormQuestion, 'id' | 'formId'>,
  file: FormFile,
  tracker: SessionTracker,
) {
  const token = await AuthHelper.getFreshAccessToken(tracker)
  const headers = { Accept: 'application/json', Authorization: `Bearer ${token}` }
  const { status, body } = await withDeadline(
    signal =>
      files.upload(
        `${settings.PUBLIC_FORM_UPLOAD_HOST}/${question.formId}/question/${question.id}`,
        [{ name: 'form_file', value: file }],
        { headers, signal },
      ),
    TIMEOUT,
  )
  const { url, error }: Record<string, unknown> = JSON.parse(body)
  // A status of 200 without a URL is a failure too. A body that isn't JSON has already thrown in
  // `JSON.parse`.
  if (status === 200 && typeof url === 'string' && url) return url
  throw new Error(String(error).includes('wrong') ? WRONG_FILE_TYPE : 'Unknown error')
}
