import type { NavigationContainerRefWithCurrent } from '@react-navigation/native'
import type { ReactNode } from 'react'

interface Props {
  navigation: NavigationContainerRefWithCurrent<ReactNavigation.RootParamList>
  children?: ReactNode
}

export const VerifyPublisherMember = ({ children }: Props) => children
