import { type ComponentType, createContext, type ReactNode, use, useState } from 'react'
import { carryStatics } from '@/uikit'
import { getPathData, type PathData } from './getPathData'

export interface DeepLinkingPath {
  /** Without its leading slash; "/" is the home screen, the empty text is nothing. */
  path: string
  route: PathData | null
  setPath: (path: string) => void
  /** With a path, only while that one is held: another may have come meanwhile. */
  clearPath: (handled?: string) => void
}

const nothing = { path: '', route: null }

/** The one path that is to be opened next. */
export const DeepLinkingPathContext = createContext<DeepLinkingPath>({
  ...nothing,
  setPath() {},
  clearPath() {},
})

export function DeepLinkingPathContextProvider({ children }: { children?: ReactNode }) {
  const [pending, setPending] = useState<Pick<DeepLinkingPath, 'path' | 'route'>>(nothing)
  const [operations] = useState(() => ({
    setPath: (path: string) => setPending({ path, route: path ? getPathData(`/${path}`) : null }),
    clearPath: (handled?: string) =>
      setPending(held => (handled === undefined || held.path === handled ? nothing : held)),
  }))
  return (
    <DeepLinkingPathContext value={{ ...pending, ...operations }}>
      {children}
    </DeepLinkingPathContext>
  )
}

/** Hands the component the holder as `deeplinkPath`. The app itself doesn't use it. */
export function withDeepLinkingPath<Props extends { deeplinkPath: DeepLinkingPath }>(
  Component: ComponentType<Props>,
) {
  function WithDeepLinkingPath(props: Omit<Props, 'deeplinkPath'>) {
    return <Component {...(props as Props)} deeplinkPath={use(DeepLinkingPathContext)} />
  }
  return carryStatics(WithDeepLinkingPath, Component)
}
