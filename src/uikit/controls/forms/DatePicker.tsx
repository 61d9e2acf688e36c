/** On web pages this is a calendar. In the app it renders nothing: use `DateTimePicker`. */
export function DatePicker(_props: Record<string, unknown>) {
  return null
}
