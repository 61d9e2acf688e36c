import { type Element, Transforms } from 'slate'
import { ReactEditor } from 'slate-react'
import { usePage } from './PageContext'

export function RemoveButton({ label, onRemove }: { label: string; onRemove: () => void }) {
  if (usePage().isLocked) return null
  return (
    <button type="button" className="remove" aria-label={label} {...getPressHandlers(onRemove)}>
      <svg viewBox="0 0 24 24" aria-hidden="true">
        <path d="M6 6l12 12M18 6L6 18" />
      </svg>
    </button>
  )
}

/** Removes the whole top-level block that contains the element. */
export function RemoveBlockButton({ label, element }: { label: string; element: Element }) {
  const { editor } = usePage().session
  const remove = () =>
    Transforms.removeNodes(editor, { at: ReactEditor.findPath(editor, element).slice(0, 1) })
  return <RemoveButton label={label} onRemove={remove} />
}

/** The event handlers of a button. They keep the focus in the text, so that a press doesn't close the keyboard. */
export const getPressHandlers = (act: () => void) => ({
  onMouseDown: (event: Pick<Event, 'preventDefault'>) => event.preventDefault(),
  onClick(event: Pick<Event, 'stopPropagation'>) {
    event.stopPropagation()
    act()
  },
})
