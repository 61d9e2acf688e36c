import { type ComponentType, createContext, useContext } from 'react'
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native'
import { settings } from '@/settings'
import type { KitLinkProps, Uikit } from './Uikit'
import { hoistStatics } from './utils/hoistStatics'

/**
 * Creates a kit's context, with its provider, consumer, hook and higher-order component. Components outside the
 * provider get a default `Uikit`.
 */
export function createUikitContext(KitClass: typeof Uikit) {
  const DefaultNativeUIKit = new KitClass('', PlainLink, undefined, defaultCdnPrefix)
  const UikitContext = createContext<Uikit>(DefaultNativeUIKit)
  const useUikit = () => useContext(UikitContext)

  function withUikit<Props extends { uikit: Uikit }>(Component: ComponentType<Props>) {
    function WithUikit(props: Omit<Props, 'uikit'>) {
      return <Component {...(props as Props)} uikit={useUikit()} />
    }
    return hoistStatics(WithUikit, Component)
  }

  return {
    DefaultNativeUIKit,
    UikitContext,
    UikitProvider: UikitContext.Provider,
    UikitConsumer: UikitContext.Consumer,
    useUikit,
    withUikit,
  }
}

const defaultCdnPrefix = `${settings.PUBLIC_CDN_HOST}/image/upload/fl_progressive,fl_lossy,c_fill`

/** The `Link` of the default `Uikit`. It doesn't navigate: a press only calls `onPress`. */
function PlainLink({ to: _to, component: _component, style, ...props }: KitLinkProps) {
  return <TouchableOpacity style={style as StyleProp<ViewStyle>} {...props} />
}
