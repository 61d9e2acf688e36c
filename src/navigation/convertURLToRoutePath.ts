import { toAppPath } from '@/core/resolveAddress'

/** The app's path for a URL: the same path for the platform's own site, or the in-app browser for any other. */
export const convertURLToRoutePath = (url: string) => toAppPath(url) ?? '/browser'
