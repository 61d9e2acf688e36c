import { useNavigation } from '@react-navigation/native'
import type { ComponentType } from 'react'
import type { StackNavigation } from '@/navigation/routes'
import { hoistStatics } from '@/uikit'

/** Passes the screen's navigation object to the component as `navigation`. */
export function withNavigation<Props extends { navigation: StackNavigation }>(
  Component: ComponentType<Props>,
) {
  function WithNavigation(props: Omit<Props, 'navigation'>) {
    const navigation = useNavigation()
    return <Component {...(props as Props)} navigation={navigation} />
  }
  return hoistStatics(WithNavigation, Component)
}
