import { type ReactNode, useEffect } from 'react'
import { trackerInstance } from '@/tracking/trackerInstance'
import { useTheme } from '@/uikit'

/** Adds to every tracking event whether the dark theme is on. */
export function TrackerTheme({ children }: { children?: ReactNode }) {
  const { type } = useTheme()
  useEffect(() => trackerInstance.setCurrentTheme(type === 'dark' ? 'on' : 'off'), [type])
  return children
}
