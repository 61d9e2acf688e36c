import { toAppPath } from '@/core/resolveAddress'

/** The app path of a web address: an own one's path, or the in-app browser showing any other. */
export const convertURLToRoutePath = (url: string) => toAppPath(url) ?? '/browser'
