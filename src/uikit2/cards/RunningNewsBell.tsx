import { TouchShield } from '@/uikit/core/primitives/TouchShield'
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
  /** Adds a text to the icon. Set for the button below the cover, but not for the one on top of the cover. */
  labelled?: boolean
}

/** Turns a collection's notifications on or off. */
export function RunningNewsBell({ notification, labelled = false }: RunningNewsBellProps) {
  const { type } = useTheme()
  const { isFollowed, isLoading, disabled, onClick } = notification
  const icon = { name: isLoading ? 'loader' : isFollowed ? 'bell-check' : 'bell-plus' } as const
  const label = isFollowed ? 'Notifikasi telah aktif' : 'Aktifkan Notifikasi'
  // Below the cover the button has the opposite theme of the page, so that it is easy to see. Once notifications are
  // on, it has the page's theme.
  const oppositeTheme = type === 'dark' ? 'light' : 'dark'
  const themeBelowCover = isFollowed ? type : oppositeTheme
  return (
    <ThemeProvider theme={labelled ? themeBelowCover : 'dark'}>
      <TouchShield>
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
      </TouchShield>
    </ThemeProvider>
  )
}
