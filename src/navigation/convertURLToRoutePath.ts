import { toAppPath } from '@/core/resolveAddress'

/** Turns a URL into a path of the app. For a URL on another site this is the path of the in-app browser. */
export const convertURLToRoutePath = (url: string) => toAppPath(url) ?? '/browser'
