import { useEffect, useEffectEvent, useState } from 'react'
import { useStackNavigation } from '@/navigation/routes'
import type { DraftAction, DraftData } from '../editor/stores/draftReducer'
import { useEditorStore } from '../editor/stores/StoryEditorContext'

/** A picker keeps the writer's choice to itself, and writes it into the draft when it is closed. */
export function useHeldSetting<Field extends keyof DraftData>(
  field: Field,
  toAction: (held: DraftData[Field]) => DraftAction | null,
) {
  const navigation = useStackNavigation()
  const { getState, dispatch } = useEditorStore()
  const [held, setHeld] = useState(() => getState().draftData[field])
  const write = useEffectEvent(() => {
    const action = toAction(held)
    if (action) dispatch(action)
  })
  useEffect(() => navigation.addListener('beforeRemove', () => write()), [navigation])
  return [held, setHeld] as const
}
