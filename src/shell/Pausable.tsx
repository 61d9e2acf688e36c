import { type ReactNode, Suspense } from 'react'

interface Props {
  /** Whose it is: for somebody else it starts anew. */
  owner?: string
  /** Shown in place of the children while there is one. */
  instead: ReactNode
  children: ReactNode
}

/** Covers its children for a while: React hides them, and keeps all that was typed into them. */
export const Pausable = ({ owner, instead, children }: Props) => (
  <Suspense fallback={instead}>
    <Content key={owner} isPaused={instead !== null}>
      {children}
    </Content>
  </Suspense>
)

const never = new Promise<never>(() => {})

function Content({ isPaused, children }: { isPaused: boolean; children: ReactNode }) {
  if (isPaused) throw never
  return children
}
