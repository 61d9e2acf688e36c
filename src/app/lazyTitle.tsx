import { type ComponentType, lazy, Suspense } from 'react'
import { fetchCode } from './fetchCode'

interface TitleProps {
  children?: string
}

/** A feature's own header title, fetched with the first header that shows it. */
export function lazyTitle(load: () => Promise<ComponentType<TitleProps>>) {
  const Title = lazy(async () => ({ default: await fetchCode(load) }))
  return ({ children }: TitleProps) => (
    <Suspense fallback={null}>
      <Title>{children}</Title>
    </Suspense>
  )
}
