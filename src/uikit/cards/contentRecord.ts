import { type DateValue, type FormatDateOptions, formatDate } from '../core/utils/formatDate'

export interface DateForm {
  format?: string
  options?: FormatDateOptions
}

export type SetDate<Content> = (date: DateValue | null | undefined, form?: DateForm) => Content

// Several content records can share one set, so a change returns a new set.
export const including = (set: ReadonlySet<string>, item: string) => new Set([...set, item])

export const excluding = (set: ReadonlySet<string>, item: string) =>
  new Set([...set].filter(other => other !== item))

/** Replaces the path's query by `ref`, the name of the place from which the path is opened. */
export const withRef = (path: string, ref: string) => `${path.split('?')[0]}?ref=${ref}`

export const dateText = (date: DateValue | null | undefined, form?: DateForm) =>
  form ? formatDate(date, form.format, form.options) : formatDate(date, 'd MMM yyyy')
