import type { ComponentType } from 'react'
import { lazyComponent } from '@/navigation/lazyComponent'

interface TitleProps {
  children?: string
}

/** A header title whose code is loaded with the first header that needs it. */
export function lazyTitle(load: () => Promise<ComponentType<TitleProps>>) {
  const Title = lazyComponent(load)
  return ({ children }: TitleProps) => <Title>{children}</Title>
}
