import { createContext, type ReactNode, use, useState } from 'react'

/** For each picture's id: true while the picture is blurred, false once the reader has chosen to see it. */
type BlurStates = ReadonlyMap<string, boolean>

export interface DisturbingImages {
  getImageBlurStatus(storyId: string, imageId: string): boolean
  /** Blurs a picture, unless the reader has already revealed it. */
  setImageBlurId(storyId: string, imageId: string): void
  /** Reveals a picture. */
  removeImageBlurId(storyId: string, imageId: string): void
  clearAllImageBlurId(storyId: string): void
  getAllImageBlurId(storyId: string): BlurStates | undefined
}

const noBlurStates: BlurStates = new Map()

export const DisturbingImageContext = createContext<DisturbingImages>({
  getImageBlurStatus: () => false,
  setImageBlurId() {},
  removeImageBlurId() {},
  clearAllImageBlurId() {},
  getAllImageBlurId: () => noBlurStates,
})

export const useDisturbingImageContext = () => use(DisturbingImageContext)

/**
 * Stores, for each story, which of its disturbing pictures the reader has chosen to see. Only the classic interface
 * clears this when the story's page unmounts (`DisturbingImageCleaner`).
 */
export function DisturbingImageContextProvider({ children }: { children?: ReactNode }) {
  const [stories, setStories] = useState<ReadonlyMap<string, BlurStates>>(new Map())

  const setBlurState = (storyId: string, imageId: string, isBlurred: boolean) =>
    setStories(current => {
      const blurStates = current.get(storyId) ?? noBlurStates
      // `setImageBlurId` must not blur a revealed picture again. `removeImageBlurId` ignores a picture that was never
      // blurred.
      if (blurStates.has(imageId) === isBlurred) return current
      return new Map(current).set(storyId, new Map(blurStates).set(imageId, isBlurred))
    })

  const contextValue: DisturbingImages = {
    getImageBlurStatus: (storyId, imageId) => stories.get(storyId)?.get(imageId) ?? false,
    setImageBlurId: (storyId, imageId) => setBlurState(storyId, imageId, true),
    removeImageBlurId: (storyId, imageId) => setBlurState(storyId, imageId, false),
    clearAllImageBlurId: storyId =>
      setStories(current => {
        const others = new Map(current)
        return others.delete(storyId) ? others : current
      }),
    getAllImageBlurId: storyId => stories.get(storyId),
  }

  return <DisturbingImageContext value={contextValue}>{children}</DisturbingImageContext>
}
