import type { ComponentType, ReactNode } from 'react'
import { OldPageWrapper } from '@/navigation/OldPageWrapper'
import { AuthorizedViewWrapper } from '../gates/AuthorizedViewWrapper'
import { RestrictedWrapper } from '../gates/RestrictedWrapper'
import { lazyPage } from '../lazyPage'

type Load = Parameters<typeof lazyPage>[0]

/** A page that is rendered with `uikit`, the components of the classic interface. */
export const oldPage = (load: Load) => framed(lazyPage(load))

/** An `oldPage` for guests only. */
export const guestPage = (load: Load) => framed(lazyPage(load), RestrictedWrapper)

/** An `oldPage` for signed-in readers only. */
export const memberPage = (load: Load) => framed(lazyPage(load), AuthorizedViewWrapper)

function framed(Page: ComponentType, Gate: ComponentType<{ children?: ReactNode }> = NoGate) {
  return () => (
    <OldPageWrapper>
      <Gate>
        <Page />
      </Gate>
    </OldPageWrapper>
  )
}

const NoGate = ({ children }: { children?: ReactNode }) => children
