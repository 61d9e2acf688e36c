import { type ComponentType, createElement, type ReactNode, useEffect, useState } from 'react'
import { useRouteParams } from '@/navigation/routes'
import { afterInteractions } from '@/shell/afterInteractions'
import { GuestOnlyViewWrapper } from '../gates/GuestOnlyViewWrapper'
import { lazyPage } from '../lazyPage'

type Load = Parameters<typeof lazyPage>[0]
type Wrapper = ComponentType<{ children?: ReactNode }>

interface Options {
  /** Outermost first. */
  wrappers?: Wrapper[]
  /** Given to the page beside what the navigator gives it. */
  props?: object
}

/** A screen of the classic stack: a page that is fetched when it is opened, and what it needs around it. */
export function registryEntry(load: Load, { wrappers = [], props }: Options = {}) {
  const Page = lazyPage(load, props)
  return () =>
    wrappers.reduceRight<ReactNode>((inner, Around) => createElement(Around, null, inner), <Page />)
}

/** The login page leads on by itself, unless whoever opened it says otherwise. */
export function GuestOnlyLogin({ children }: { children?: ReactNode }) {
  const params = useRouteParams<'Login'>()
  const shouldStay = 'shouldStay' in params ? Boolean(params.shouldStay) : true
  return <GuestOnlyViewWrapper shouldStay={shouldStay}>{children}</GuestOnlyViewWrapper>
}

/** Heavy pages wait until the screen change has ended. */
export function AfterInteractions({ children }: { children?: ReactNode }) {
  const [isDue, setIsDue] = useState(false)
  useEffect(() => afterInteractions(() => setIsDue(true)), [])
  return isDue && children
}
