import { toAppPath } from '@/core/resolveAddress'

/** Turns a URL into a path of the app: that of the in-app browser if the URL is on another site or is invalid. */
export const convertURLToRoutePath = (url: string) => toAppPath(url) ?? '/browser'
