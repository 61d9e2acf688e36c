import { resources, type TextKey } from './resources'

export interface TextOptions {
  /** Used if the resources don't contain the key. */
  defaultValue?: string
  /** Selects the plural of a text that has one. Also replaces `{{count}}`, like any other value. */
  count?: number | string
  /** Replaces the placeholder of the same name. */
  [value: string]: unknown
}

export type Translate = typeof t

/**
 * The text for a key with its namespace: `t('common:update-now', 'Update Sekarang')` or `t('common:total-followers',
 * { count: 5, defaultValue: '{{count}} Pengikut' })`.
 */
export function t(
  key: string,
  defaultOrOptions: string | (TextOptions & { defaultValue: string }),
): string
/** Only keys of the resources can be used without a default text. For any other the screen would show the key. */
export function t(key: TextKey, values?: TextOptions): string
export function t(key: string, defaultOrOptions: string | TextOptions = {}): string {
  const options =
    typeof defaultOrOptions === 'string' ? { defaultValue: defaultOrOptions } : defaultOrOptions
  return fillIn(findText(key, options), options)
}

/** The text before its placeholders are replaced. */
export function findText(key: string, { defaultValue, count }: TextOptions): string {
  const namespaces: Record<string, Record<string, string> | undefined> = resources
  const colon = key.indexOf(':')
  const texts = namespaces[key.slice(0, colon)]
  const name = key.slice(colon + 1)
  const plural = count !== undefined && count !== 1 ? texts?.[`${name}_plural`] : undefined
  const text = plural ?? texts?.[name] ?? defaultValue ?? name
  // A text can include another one: `$t(story:trending, "Trending")`. The part in quotes is only for people who read
  // the resources, and is ignored.
  return text.replace(/\$t\(([^,)]+)[^)]*\)/g, (_, quoted: string) => findText(quoted.trim(), {}))
}

/** Values aren't escaped, because texts are rendered by native views, not as HTML. */
export function fillIn(text: string, values: TextOptions) {
  return text.replace(/\{\{\s*([\w-]+)\s*\}\}/g, (_, name: string) => String(values[name] ?? ''))
}
