import { resources, type TextKey } from './resources'

export interface TextOptions {
  /** Shown when the resources lack the key. */
  defaultValue?: string
  /** Chooses the plural text of a key that has one, and fills `{{count}}` like any value. */
  count?: number | string
  /** Fills the placeholder of the same name. */
  [value: string]: unknown
}

export type Translate = typeof t

/**
 * The text of a key, written as namespace, colon and key: `t('common:update-now', 'Update Sekarang')`
 * or `t('common:total-followers', { count: 5, defaultValue: '{{count}} Pengikut' })`.
 */
export function t(
  key: string,
  defaultOrOptions: string | (TextOptions & { defaultValue: string }),
): string
/** Only a key of the resources may come without a default text: for any other the screen shows the key. */
export function t(key: TextKey, values?: TextOptions): string
export function t(key: string, defaultOrOptions: string | TextOptions = {}): string {
  const options =
    typeof defaultOrOptions === 'string' ? { defaultValue: defaultOrOptions } : defaultOrOptions
  return fillIn(findText(key, options), options)
}

/** The text with its placeholders still open. */
export function findText(key: string, { defaultValue, count }: TextOptions): string {
  const namespaces: Record<string, Record<string, string> | undefined> = resources
  const colon = key.indexOf(':')
  const texts = namespaces[key.slice(0, colon)]
  const name = key.slice(colon + 1)
  const plural = count !== undefined && count !== 1 ? texts?.[`${name}_plural`] : undefined
  const text = plural ?? texts?.[name] ?? defaultValue ?? name
  // A text may quote another one: $t(story:trending, "what stood here when the text was written").
  return text.replace(/\$t\(([^,)]+)[^)]*\)/g, (_, quoted: string) => findText(quoted.trim(), {}))
}

/** Values go in as they are: everything is shown as native text, so nothing needs escaping. */
export function fillIn(text: string, values: TextOptions) {
  return text.replace(/\{\{\s*([\w-]+)\s*\}\}/g, (_, name: string) => String(values[name] ?? ''))
}
