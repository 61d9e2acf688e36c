/** On web pages this is a calendar. Not used by the app itself, where it renders nothing: use `DateTimePicker`. */
export function DatePicker(_props: Record<string, unknown>) {
  return null
}
