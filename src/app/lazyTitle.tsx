import type { ComponentType } from 'react'
import { fetchedComponent } from '@/navigation/fetchedComponent'

interface TitleProps {
  children?: string
}

/** A feature's own header title, fetched with the first header that shows it. */
export function lazyTitle(load: () => Promise<ComponentType<TitleProps>>) {
  const Title = fetchedComponent(load)
  return ({ children }: TitleProps) => <Title>{children}</Title>
}
