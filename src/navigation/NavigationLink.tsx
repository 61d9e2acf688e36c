import type { GestureResponderEvent } from 'react-native'
import { links } from '@/platform/links'
import { useAlert } from '@/shell/alerts/second'
import { drawnLink, type LinkProps } from './linkProps'
import { getBrowserTarget, useBrowserProbe } from './useBrowserProbe'

/** Opens its path as an address of the app, which the default interface turns into a screen. */
export function NavigationLink(link: LinkProps) {
  const { to, disabled, onPress } = link
  const { busy, probe } = useBrowserProbe(useAlert().triggerAlert)

  const open = (event: GestureResponderEvent) => {
    if (to !== undefined) {
      const [path, query] = to.split('?')
      const showScreen = () => links.openURL(`lorvanta:/${to}`)
      if (!/^\/?browser$/.test(path)) showScreen()
      else {
        const url = getBrowserTarget(query)
        if (url) probe(url, showScreen)
      }
    }
    onPress?.(event)
  }

  const { Element, props } = drawnLink(link)
  return <Element {...props} disabled={busy || disabled} onPress={open} />
}
