import type { Transfer } from './types'

/** `fetch` reports no upload progress, so this uses `XMLHttpRequest`. */
export function sendForm(url: string, form: FormData, { headers = {}, ...rest }: Transfer = {}) {
  const request = new XMLHttpRequest()
  return new Promise<{ status: number; body: string }>((resolve, reject) => {
    request.onload = () => resolve({ status: request.status, body: request.responseText })
    request.onerror = () => reject(new Error('The file could not be sent'))
    request.onabort = () => reject(new Error('The upload was cancelled'))
    request.upload.onprogress = ({ loaded, total }) =>
      total > 0 && rest.onProgress?.(loaded / total)
    rest.signal?.addEventListener('abort', () => request.abort())
    request.open('POST', url)
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value)
    request.send(form)
  })
}
