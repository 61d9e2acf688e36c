import type { ReactNode } from 'react'

/** What kit components expect around them: both themes and both kit objects. */
export function GalleryProviders({ children }: { theme: 'light' | 'dark'; children: ReactNode }) {
  return children
}
