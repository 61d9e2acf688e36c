import { useEffect, useState } from 'react'

interface AnimationState {
  isOpen: boolean
  /** True one frame after `isOpen`, so that a transition starts from the closed state. */
  afterOpen: boolean
  /** True during the closing animation, for `closeDelay` milliseconds. */
  beforeClose: boolean
}

const closed: AnimationState = { isOpen: false, afterOpen: false, beforeClose: false }

export function useOpenCloseAnimationState(open: boolean, closeDelay = 500): AnimationState {
  const [state, setState] = useState(closed)

  useEffect(() => {
    if (open) {
      setState(last => ({ ...last, isOpen: true, beforeClose: false }))
      const frame = requestAnimationFrame(() => setState(last => ({ ...last, afterOpen: true })))
      return () => cancelAnimationFrame(frame)
    }
    setState(last => (last.isOpen ? { ...last, beforeClose: true } : last))
    const timer = setTimeout(() => setState(closed), closeDelay)
    return () => clearTimeout(timer)
  }, [open, closeDelay])

  return state
}
