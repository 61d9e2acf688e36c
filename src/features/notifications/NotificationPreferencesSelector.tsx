import { useEffect, useRef, useState } from 'react'
import { Pressable } from 'react-native'
import { AuthHelper } from '@/core/data/AuthHelper'
import { createSaveQueue } from '@/core/data/createSaveQueue'
import type { SetCurrentUserNotificationPreferencesVariables } from '@/core/data/types'
import { createEmitter } from '@/platform/emitter'
import { useAlert } from '@/shell/alerts/first'
import { CardNames, CardTypes, EventTypes } from '@/tracking/constants'
import type { Tracking } from '@/tracking/layer'
import { Separator, Switch, Text, View } from '@/uikit'

export interface NotificationPreference {
  id: string
  name?: string | null
  isActive?: boolean | null
}

interface Props {
  data: readonly NotificationPreference[]
  onChange?: (change: {
    item: { id: string; name: string; enabled: boolean }
    value: boolean
  }) => void
  /** Saves each change. If it rejects, the reader sees an error, and the switches return to the last saved state. */
  setUserNotificationPreferences?: (options: {
    variables: SetCurrentUserNotificationPreferencesVariables
  }) => unknown
  tracking?: Tracking
}

/** The switches that the reader has changed, by id. */
type Choices = Record<string, boolean>

/** In ms. Quick taps are saved with one request, even if the page has unmounted by then. */
const SAVE_DELAY = 500

// Outside the component, because the reader can leave the page and open it again during a save. The server then still
// returns the old settings, and the next save would restore them.
const enqueue = createSaveQueue()
/** The reader's latest choices while they aren't saved yet, by the reader's id. */
const unsaved = new Map<string | undefined, Choices>()
const failures = createEmitter<void>()

/** A list of switches, for the choice of channels and for the settings of notifications. */
export function NotificationPreferencesSelector(props: Props) {
  const { data, onChange, setUserNotificationPreferences: save, tracking } = props
  const { triggerAlert } = useAlert()
  const [choices, setChoices] = useState(() => unsaved.get(AuthHelper.readerID) ?? {})
  const saving = useRef({ saved: {} as Choices, latest: choices, timer: 0 as TimerId })

  const send = async (latest: Choices) => {
    const notificationPreferencesInput = data.map(({ id, isActive }) => ({
      id,
      isActive: latest[id] ?? Boolean(isActive),
    }))
    await save?.({ variables: { notificationPreferencesInput } })
    saving.current.saved = latest
  }
  useEffect(
    () =>
      failures.on(() => {
        saving.current.latest = saving.current.saved
        setChoices(saving.current.saved)
      }),
    [],
  )

  // Quick taps can arrive before React renders, when `choices` is stale.
  const isLatestOn = ({ id, isActive }: NotificationPreference) =>
    saving.current.latest[id] ?? Boolean(isActive)

  const toggle = (entry: NotificationPreference, index: number, value: boolean) => {
    // A tap on the row and one on its switch, which was still off, both report that it is on.
    if (value === isLatestOn(entry)) return
    const { id, name } = entry
    const latest = { ...saving.current.latest, [id]: value }
    saving.current.latest = latest
    setChoices(latest)
    tracking?.trackEvent({
      name: value ? EventTypes.CLICK_ADD_NOTIFICATION : EventTypes.CLICK_REMOVE_NOTIFICATION,
      card: CardTypes.REGULAR_LIST,
      context: {
        card_name: CardNames.NOTIFICATION_CARD,
        object_position: index + 1,
        additional_info: id,
      },
    })
    if (save) {
      const { readerID } = AuthHelper
      // Removes the choices of a reader who has logged out during a save.
      unsaved.clear()
      unsaved.set(readerID, latest)
      clearTimeout(saving.current.timer)
      saving.current.timer = setTimeout(
        () =>
          enqueue({
            send: () => send(latest),
            onEnd(hasFailed) {
              // Otherwise a later tap sends another request, which includes these choices.
              if (unsaved.get(readerID) !== latest) return
              unsaved.delete(readerID)
              if (!hasFailed) return
              failures.emit()
              triggerAlert({
                message: 'Pengaturan notifikasi gagal disimpan, silakan coba lagi',
                variant: 'danger',
                position: 'sticky',
              })
            },
          }),
        SAVE_DELAY,
      )
    }
    onChange?.({ item: { id, name: name ?? '', enabled: value }, value })
  }

  return data.map((entry, index) => {
    const isOn = choices[entry.id] ?? Boolean(entry.isActive)
    return (
      <View key={entry.id}>
        <View flexDirection="row" flexAlignItems="center" paddingX={20}>
          {/* Makes the whole row pressable. Screen readers need only the switch. */}
          <Pressable
            accessible={false}
            tabIndex={-1}
            style={{ flex: 1, marginRight: 12, paddingVertical: 16 }}
            onPress={() => toggle(entry, index, !isLatestOn(entry))}
          >
            <Text size="large" fontWeight="medium">
              {entry.name}
            </Text>
          </Pressable>
          <Switch
            qaTag={`form-input-switch-${entry.name}`}
            checked={isOn}
            onValueChange={value => toggle(entry, index, value)}
          />
        </View>
        <Separator />
      </View>
    )
  })
}

type TimerId = Parameters<typeof clearTimeout>[0]
