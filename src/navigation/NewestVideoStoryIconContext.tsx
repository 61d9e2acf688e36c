import { type ComponentType, createContext, type ReactNode, use, useState } from 'react'
import { carryStatics } from '@/uikit'

interface NewestVideoStoryIcon {
  anyNewestVideoStory: boolean
  setAnyNewestVideoStory: (anyNewestVideoStory: boolean) => void
}

/** Until the reader has opened it once, the video tab counts as new. */
export const NewestVideoStoryIconContext = createContext<NewestVideoStoryIcon>({
  anyNewestVideoStory: true,
  setAnyNewestVideoStory() {},
})

export function NewestVideoStoryIconContextProvider({ children }: { children?: ReactNode }) {
  const [anyNewestVideoStory, setAnyNewestVideoStory] = useState(true)
  return (
    <NewestVideoStoryIconContext value={{ anyNewestVideoStory, setAnyNewestVideoStory }}>
      {children}
    </NewestVideoStoryIconContext>
  )
}

export const useNewestVideoStoryIcon = () => use(NewestVideoStoryIconContext)

/** Hands the component the flag as `newestIconContext`. The app itself doesn't use it. */
export function withNewestVideoStoryIconConsumer<Props extends { newestIconContext: boolean }>(
  Component: ComponentType<Props>,
) {
  function WithNewestVideoStoryIcon(props: Omit<Props, 'newestIconContext'>) {
    const { anyNewestVideoStory } = useNewestVideoStoryIcon()
    return <Component {...(props as Props)} newestIconContext={anyNewestVideoStory} />
  }
  return carryStatics(WithNewestVideoStoryIcon, Component)
}
