import { type DateValue, type FormatDateOptions, formatDate } from '../core/utils/formatDate'

export interface DateFormat {
  format?: string
  options?: FormatDateOptions
}

export type SetDate<Content> = (
  date: DateValue | null | undefined,
  dateFormat?: DateFormat,
) => Content

// Several content records can share one set, so a change returns a new set.
export const addToSet = (set: ReadonlySet<string>, item: string) => new Set([...set, item])

export const removeFromSet = (set: ReadonlySet<string>, item: string) =>
  new Set([...set].filter(other => other !== item))

/** Replaces the path's query with `ref`, the name of the place from which the path is opened. */
export const replaceRef = (path: string, ref: string) => `${path.split('?')[0]}?ref=${ref}`

export const formatContentDate = (date: DateValue | null | undefined, dateFormat?: DateFormat) =>
  dateFormat
    ? formatDate(date, dateFormat.format, dateFormat.options)
    : formatDate(date, 'd MMM yyyy')
