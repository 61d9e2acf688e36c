import { createContext, type ReactNode, useState } from 'react'

interface Menu {
  /** Whether the reader's channel menu is being saved. */
  loading: boolean
  setLoading: (loading: boolean) => void
}

export const MenuContext = createContext<Menu>({ loading: false, setLoading() {} })

export function MenuContextProvider({ children }: { children?: ReactNode }) {
  const [loading, setLoading] = useState(false)
  return <MenuContext value={{ loading, setLoading }}>{children}</MenuContext>
}
