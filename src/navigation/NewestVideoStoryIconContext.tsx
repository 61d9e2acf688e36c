import { type ComponentType, createContext, type ReactNode, use, useState } from 'react'
import { hoistStatics } from '@/uikit'

interface NewestVideoStoryIcon {
  anyNewestVideoStory: boolean
  setAnyNewestVideoStory: (anyNewestVideoStory: boolean) => void
}

/** After each start of the app the video tab has a badge until the reader opens the tab. */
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

/** Passes `anyNewestVideoStory` to the component as `newestIconContext`. Not used by the app itself. */
export function withNewestVideoStoryIconConsumer<Props extends { newestIconContext: boolean }>(
  Component: ComponentType<Props>,
) {
  function WithNewestVideoStoryIcon(props: Omit<Props, 'newestIconContext'>) {
    const { anyNewestVideoStory } = useNewestVideoStoryIcon()
    return <Component {...(props as Props)} newestIconContext={anyNewestVideoStory} />
  }
  return hoistStatics(WithNewestVideoStoryIcon, Component)
}
