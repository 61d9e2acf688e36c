import type { NavigationContainerRefWithCurrent, ParamListBase } from '@react-navigation/native'
import type { ReactNode } from 'react'

interface Props {
  navigation: NavigationContainerRefWithCurrent<ParamListBase>
  children?: ReactNode
}

export const VerifyPublisherMember = ({ children }: Props) => children
