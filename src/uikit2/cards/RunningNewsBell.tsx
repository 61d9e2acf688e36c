import { Button } from '../controls/Button'
import { ThemeProvider, useTheme } from '../primitives/ThemeProvider'
import { stopEvent } from '../utils/stopEvent'

export interface RunningNewsNotification {
  isFollowed?: boolean
  isLoading?: boolean
  disabled?: boolean
  onClick?: () => void
}

interface RunningNewsBellProps {
  notification: RunningNewsNotification
  /** Stands on the page with its label; else on the picture, as an icon alone. */
  labelled?: boolean
}

/** Turns a collection's notifications on or off. */
export function RunningNewsBell({ notification, labelled = false }: RunningNewsBellProps) {
  const { type } = useTheme()
  const { isFollowed, isLoading, disabled, onClick } = notification
  const icon = { name: isLoading ? 'loader' : isFollowed ? 'bell-check' : 'bell-plus' } as const
  const label = isFollowed ? 'Notifikasi telah aktif' : 'Aktifkan Notifikasi'
  // On the page an offer stands out in the opposite look, and steps back once it is taken.
  const opposite = type === 'dark' ? 'light' : 'dark'
  const onPage = isFollowed ? type : opposite
  return (
    <ThemeProvider theme={labelled ? onPage : 'dark'}>
      <Button
        variant="glass"
        disabled={disabled}
        qaTag="running-news-bell"
        {...(labelled ? { leftIcon: icon, children: isLoading ? '' : label } : { icon })}
        onClick={event => {
          stopEvent(event)
          onClick?.()
        }}
      />
    </ThemeProvider>
  )
}
