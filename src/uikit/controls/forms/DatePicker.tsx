/** Web pages have a calendar here; the app uses `DateTimePicker`. */
export function DatePicker(_props: Record<string, unknown>) {
  return null
}
