import type { WebViewModule } from './types'

export * from './types'
export const { WebView } = {} as WebViewModule
