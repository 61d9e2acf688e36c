import { type ComponentType, createContext, type ReactNode, use, useState } from 'react'
import { hoistStatics } from '@/uikit'
import { getPathData, type PathData } from './getPathData'

export interface DeepLinkingPath {
  /** Without the leading slash. "/" is the home screen, and an empty string means that no path is pending. */
  path: string
  route: PathData | null
  setPath: (path: string) => void
  /**
   * Clears the pending path. If `handled` is given, a pending path that differs from it stays: it has been set in the
   * meantime, and must still be opened.
   */
  clearPath: (handled?: string) => void
}

const nothing = { path: '', route: null }

/** The path that is opened next, for example from a tapped notification. */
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
      setPending(current =>
        handled === undefined || current.path === handled ? nothing : current,
      ),
  }))
  return (
    <DeepLinkingPathContext value={{ ...pending, ...operations }}>
      {children}
    </DeepLinkingPathContext>
  )
}

/** Passes the context's value to the component as `deeplinkPath`. Not used by the app itself. */
export function withDeepLinkingPath<Props extends { deeplinkPath: DeepLinkingPath }>(
  Component: ComponentType<Props>,
) {
  function WithDeepLinkingPath(props: Omit<Props, 'deeplinkPath'>) {
    return <Component {...(props as Props)} deeplinkPath={use(DeepLinkingPathContext)} />
  }
  return hoistStatics(WithDeepLinkingPath, Component)
}
