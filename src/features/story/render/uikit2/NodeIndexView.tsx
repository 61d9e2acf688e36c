import { createContext, type ReactNode, use } from 'react'
import { useInViewObserver } from '@/tracking/observers/useInViewObserver'

const NodeIndexContext = createContext(-1)

/** Tells a block of a story in which row of the page's list it stands. */
export const NodeIndexView = ({ index, children }: { index: number; children: ReactNode }) => (
  <NodeIndexContext value={index}>{children}</NodeIndexContext>
)

/** Whether the row of the block around the caller is in view. */
export function useNodeViewObserver(options: { onInviewChanged?: (isInView: boolean) => void }) {
  const index = use(NodeIndexContext)
  return { ...useInViewObserver({ ...options, index }), index }
}
