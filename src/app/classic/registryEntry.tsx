import { type ComponentType, createElement, type ReactNode, useEffect, useState } from 'react'
import { useRouteParams } from '@/navigation/routes'
import { afterInteractions } from '@/shell/afterInteractions'
import { GuestOnlyViewWrapper } from '../gates/GuestOnlyViewWrapper'
import { lazyPage } from '../lazyPage'

type Load = Parameters<typeof lazyPage>[0]
type Wrapper = ComponentType<{ children?: ReactNode }>

interface Options {
  /** The outermost wrapper first. */
  wrappers?: Wrapper[]
  /** Additional props for the page. */
  props?: object
}

/** A screen of the classic stack: a page whose code is loaded when it is opened, and its wrappers. */
export function registryEntry(load: Load, { wrappers = [], props }: Options = {}) {
  const Page = lazyPage(load, props)
  return () =>
    wrappers.reduceRight<ReactNode>((inner, Outer) => createElement(Outer, null, inner), <Page />)
}

/**
 * After a login the login page opens the next page itself. If a link sets `shouldStay` to false, `GuestOnlyViewWrapper`
 * goes back instead.
 */
export function GuestOnlyLogin({ children }: { children?: ReactNode }) {
  const params = useRouteParams<'Login'>()
  const shouldStay = 'shouldStay' in params ? Boolean(params.shouldStay) : true
  return <GuestOnlyViewWrapper shouldStay={shouldStay}>{children}</GuestOnlyViewWrapper>
}

/** Renders a heavy page only after the screen transition has ended. */
export function AfterInteractions({ children }: { children?: ReactNode }) {
  const [isReady, setIsReady] = useState(false)
  useEffect(() => afterInteractions(() => setIsReady(true)), [])
  return isReady && children
}
