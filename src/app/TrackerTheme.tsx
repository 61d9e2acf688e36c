import { type ReactNode, useEffect } from 'react'
import { trackerInstance } from '@/tracking/trackerInstance'
import { useTheme } from '@/uikit'

/** Every event says whether the reader had the dark theme on. */
export function TrackerTheme({ children }: { children?: ReactNode }) {
  const { type } = useTheme()
  useEffect(() => trackerInstance.setCurrentTheme(type === 'dark' ? 'on' : 'off'), [type])
  return children
}
