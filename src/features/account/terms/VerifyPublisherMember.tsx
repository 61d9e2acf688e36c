import type { NavigationContainerRefWithCurrent } from '@react-navigation/native'
import { type ReactNode, use, useState } from 'react'
import { DeepLinkingPathContext } from '@/navigation/DeepLinkingPathContext'
import { fetchedComponent } from '@/navigation/fetchedComponent'
import { readInvitation } from './readInvitation'

export type RootNavigation = NavigationContainerRefWithCurrent<ReactNavigation.RootParamList>

interface Props {
  navigation: RootNavigation
  children?: ReactNode
}

const InvitationCheck = fetchedComponent(
  async () => (await import('./InvitationCheck')).InvitationCheck,
)

/** Notices a publisher's invitation among the incoming links, and holds it until it is dealt with. */
export function VerifyPublisherMember({ navigation, children }: Props) {
  const { path, clearPath } = use(DeepLinkingPathContext)
  // The navigation empties the pending path as soon as it has opened it.
  const [remembered, setRemembered] = useState('')
  if (path && path !== remembered) setRemembered(path)
  const invitation = readInvitation(remembered)

  const forget = () => {
    clearPath(remembered)
    setRemembered('')
  }
  return (
    <>
      {children}
      {invitation && (
        <InvitationCheck
          key={invitation.token}
          invitation={invitation}
          navigation={navigation}
          onForget={forget}
        />
      )}
    </>
  )
}
