/** A calendar on web pages. The app uses `DateTimePicker` instead. */
export function DatePicker(_props: Record<string, unknown>) {
  return null
}
