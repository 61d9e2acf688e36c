/** Opens the browser's file dialog. Resolves to null if the reader cancels. */
export function pickFile(accept: string, capture?: string): Promise<File | null> {
  const input = document.createElement('input')
  input.type = 'file'
  input.accept = accept
  if (capture) input.capture = capture
  return new Promise(resolve => {
    input.addEventListener('change', () => resolve(input.files?.[0] ?? null))
    input.addEventListener('cancel', () => resolve(null))
    input.click()
  })
}
