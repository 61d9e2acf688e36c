import { news } from './news.mjs'

export const plots = [...news]
