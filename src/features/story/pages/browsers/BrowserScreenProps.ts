import type { StackNavigation } from '@/navigation/routes'
import { getBrowserTarget } from '@/navigation/useBrowserProbe'

/** The props that both navigators pass to the browser screens. */
export interface BrowserScreenProps {
  route: { params?: object }
  navigation: Pick<StackNavigation, 'goBack' | 'dispatch' | 'isFocused'>
}

/** The URL to show, from the route's `query` parameter. */
export function getScreenURL({ params }: BrowserScreenProps['route']) {
  const query = params && 'query' in params ? params.query : undefined
  return getBrowserTarget(typeof query === 'string' ? query : '') ?? ''
}
