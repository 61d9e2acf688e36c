import { createContext, type ReactNode, use } from 'react'
import { useInViewObserver } from '@/tracking/observers/useInViewObserver'

const NodeIndexContext = createContext(-1)

/** Provides a block of a story with its row index in the page's list. */
export const NodeIndexView = ({ index, children }: { index: number; children: ReactNode }) => (
  <NodeIndexContext value={index}>{children}</NodeIndexContext>
)

/** Whether the row of the surrounding block is in view. */
export function useNodeViewObserver(options: { onInviewChanged?: (isInView: boolean) => void }) {
  const index = use(NodeIndexContext)
  return { ...useInViewObserver({ ...options, index }), index }
}
