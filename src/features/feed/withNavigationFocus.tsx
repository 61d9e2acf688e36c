import { useIsFocused } from '@react-navigation/native'
import type { ComponentType } from 'react'
import { hoistStatics } from '@/uikit'

/** Passes `isFocused` to the component: whether its screen is focused. Not used by the app itself. */
export function withNavigationFocus<Props extends { isFocused: boolean }>(
  Component: ComponentType<Props>,
) {
  function WithNavigationFocus(props: Omit<Props, 'isFocused'>) {
    return <Component {...(props as Props)} isFocused={useIsFocused()} />
  }
  return hoistStatics(WithNavigationFocus, Component)
}
