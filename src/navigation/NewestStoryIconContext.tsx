import { type ComponentType, createContext, type ReactNode, use, useState } from 'react'
import { hoistStatics } from '@/uikit'

interface NewestStoryIcon {
  /** Stories that were published after this time are new. */
  queryTimeStamp: string
  anyNewestStory: boolean
  /** Whether the newest feed is the focused screen. */
  isFocused: boolean
  /** False also resets `queryTimeStamp` to the current time. */
  setAnyNewestStory: (anyNewestStory: boolean) => void
  setIsFocused: (isFocused: boolean) => void
}

/** Whether the tab of the newest stories has a badge. */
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

/** Passes `anyNewestStory` to the component as `newestIconContext`. Not used by the app itself. */
export function withNewestStoryIconConsumer<Props extends { newestIconContext: boolean }>(
  Component: ComponentType<Props>,
) {
  function WithNewestStoryIcon(props: Omit<Props, 'newestIconContext'>) {
    return (
      <Component {...(props as Props)} newestIconContext={useNewestStoryIcon().anyNewestStory} />
    )
  }
  return hoistStatics(WithNewestStoryIcon, Component)
}
