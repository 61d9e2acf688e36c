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
  const { path, route, clearPath } = use(DeepLinkingPathContext)
  // The navigation empties the pending path as soon as it has opened it.
  const [remembered, setRemembered] = useState({ path: '', route, arrivals: 0 })
  // A link that is opened again brings the same path but a new route, and starts the check over.
  if (path && (path !== remembered.path || route !== remembered.route)) {
    setRemembered({ path, route, arrivals: remembered.arrivals + 1 })
  }
  const invitation = readInvitation(remembered.path)

  const forget = () => {
    clearPath(remembered.path)
    setRemembered(held => ({ ...held, path: '' }))
  }
  return (
    <>
      {children}
      {invitation && (
        <InvitationCheck
          key={remembered.arrivals}
          invitation={invitation}
          navigation={navigation}
          onForget={forget}
        />
      )}
    </>
  )
}
