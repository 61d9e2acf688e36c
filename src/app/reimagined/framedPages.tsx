import type { ComponentType, ReactNode } from 'react'
import { OldPageWrapper } from '@/navigation/OldPageWrapper'
import { AuthorizedViewWrapper } from '../gates/AuthorizedViewWrapper'
import { RestrictedWrapper } from '../gates/RestrictedWrapper'
import { lazyPage } from '../lazyPage'

type Load = Parameters<typeof lazyPage>[0]

/** A page of the first kit generation. */
export const oldPage = (load: Load) => framed(lazyPage(load))

/** Only for readers who aren't logged in. */
export const guestPage = (load: Load) => framed(lazyPage(load), RestrictedWrapper)

/** Only for readers who are logged in. */
export const memberPage = (load: Load) => framed(lazyPage(load), AuthorizedViewWrapper)

function framed(Page: ComponentType, Gate: ComponentType<{ children?: ReactNode }> = Open) {
  return () => (
    <OldPageWrapper>
      <Gate>
        <Page />
      </Gate>
    </OldPageWrapper>
  )
}

const Open = ({ children }: { children?: ReactNode }) => children
