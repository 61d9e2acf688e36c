import type { ComponentType } from 'react'
import { fetchedComponent } from '@/navigation/fetchedComponent'

interface TitleProps {
  children?: string
}

/** A header title whose code is loaded with the first header that needs it. */
export function lazyTitle(load: () => Promise<ComponentType<TitleProps>>) {
  const Title = fetchedComponent(load)
  return ({ children }: TitleProps) => <Title>{children}</Title>
}
