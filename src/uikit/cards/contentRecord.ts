import { type DateValue, type FormatDateOptions, formatDate } from '../core/utils/formatDate'

export interface DateForm {
  format?: string
  options?: FormatDateOptions
}

export type SetDate<Content> = (date: DateValue | null | undefined, form?: DateForm) => Content

// Content records share their sets, so a change always makes a new one.
export const including = (set: ReadonlySet<string>, item: string) => new Set([...set, item])

export const excluding = (set: ReadonlySet<string>, item: string) =>
  new Set([...set].filter(other => other !== item))

/** Names the place that a path is opened from, in place of the path's own query. */
export const withRef = (path: string, ref: string) => `${path.split('?')[0]}?ref=${ref}`

export const dateText = (date: DateValue | null | undefined, form?: DateForm) =>
  form ? formatDate(date, form.format, form.options) : formatDate(date, 'd MMM yyyy')
