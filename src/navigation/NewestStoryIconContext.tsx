import { type ComponentType, createContext, type ReactNode, use, useState } from 'react'
import { carryStatics } from '@/uikit'

interface NewestStoryIcon {
  /** Stories published after this moment count as new. */
  queryTimeStamp: string
  anyNewestStory: boolean
  /** The newest feed is the screen in focus. */
  isFocused: boolean
  /** Off also starts counting anew. */
  setAnyNewestStory: (anyNewestStory: boolean) => void
  setIsFocused: (isFocused: boolean) => void
}

/** Whether the tab of the newest stories has something to tell. */
export const NewestStoryIconContext = createContext<NewestStoryIcon>({
  queryTimeStamp: '',
  anyNewestStory: false,
  isFocused: false,
  setAnyNewestStory() {},
  setIsFocused() {},
})

const now = () => new Date().toISOString()

export function NewestStoryIconContextProvider({ children }: { children?: ReactNode }) {
  const [news, setNews] = useState(() => ({ queryTimeStamp: now(), anyNewestStory: false }))
  const [isFocused, setIsFocused] = useState(false)
  const setAnyNewestStory = (anyNewestStory: boolean) =>
    setNews(({ queryTimeStamp }) => ({
      queryTimeStamp: anyNewestStory ? queryTimeStamp : now(),
      anyNewestStory,
    }))
  return (
    <NewestStoryIconContext value={{ ...news, isFocused, setAnyNewestStory, setIsFocused }}>
      {children}
    </NewestStoryIconContext>
  )
}

export const useNewestStoryIcon = () => use(NewestStoryIconContext)

/** Hands the component the flag as `newestIconContext`. The app itself doesn't use it. */
export function withNewestStoryIconConsumer<Props extends { newestIconContext: boolean }>(
  Component: ComponentType<Props>,
) {
  function WithNewestStoryIcon(props: Omit<Props, 'newestIconContext'>) {
    return (
      <Component {...(props as Props)} newestIconContext={useNewestStoryIcon().anyNewestStory} />
    )
  }
  return carryStatics(WithNewestStoryIcon, Component)
}
