import { createContext, type ReactNode, useState } from 'react'

interface MenuIcon {
  anyPinnedBreakingNews: boolean
  setAnyPinnedBreakingNews: (anyPinnedBreakingNews: boolean) => void
}

export const MenuIconContext = createContext<MenuIcon>({
  anyPinnedBreakingNews: false,
  setAnyPinnedBreakingNews() {},
})

export function MenuIconContextProvider({ children }: { children?: ReactNode }) {
  const [anyPinnedBreakingNews, setAnyPinnedBreakingNews] = useState(false)
  return (
    <MenuIconContext value={{ anyPinnedBreakingNews, setAnyPinnedBreakingNews }}>
      {children}
    </MenuIconContext>
  )
}
