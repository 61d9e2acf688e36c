import { type ReactNode, useState } from 'react'

export interface AlertRecord {
  message: ReactNode
  variant?: 'info' | 'warn' | 'danger' | 'success' | 'other' | ''
  /** A sticky banner closes by itself; a fixed one stays until another replaces it. */
  position?: 'sticky' | 'fixed'
  /** The first kit generation only: a fixed banner can be tapped. */
  onClick?: () => void
  onClose?: () => void
  /** What the banner tells of. It closes when that is over. */
  until?: Promise<unknown>
}

export interface Alert extends AlertRecord {
  triggerAlert: (alert: AlertRecord) => void
}

export const quietAlert: Alert = {
  message: '',
  variant: 'info',
  position: 'sticky',
  triggerAlert() {},
}

interface Banner {
  /** The moment it was triggered, so that every trigger draws a fresh banner with a fresh timer. */
  key: number | null
  record: AlertRecord
}

const { triggerAlert: _, ...quietRecord } = quietAlert
const nothing: Banner = { key: null, record: quietRecord }

/** The one banner that a provider shows at a time. */
export function useBanner(defaults?: Partial<AlertRecord>) {
  const [banner, setBanner] = useState(nothing)
  // Its time can run out just as the next one comes, which must stay.
  const close = (record: AlertRecord) =>
    setBanner(shown => (shown.record === record ? nothing : shown))
  const [triggerAlert] = useState(() => (alert: AlertRecord) => {
    const record = { ...defaults, ...alert }
    setBanner(shown => ({ key: Math.max(Date.now(), (shown.key ?? 0) + 1), record }))
    const closeIt = () => close(record)
    record.until?.then(closeIt, closeIt)
  })
  const { key, record } = banner
  const alert: Alert = { ...record, triggerAlert }
  const bannerProps = {
    variant: record.variant || ('other' as const),
    hideCloseIcon: record.position === 'fixed',
    closeTimer: record.position === 'fixed' ? undefined : 5000,
    onClose() {
      record.onClose?.()
      close(record)
    },
    children: record.message,
  }
  return { key, alert, bannerProps }
}
