import type { ComponentType } from 'react'

export type CrashLevel = 'fatal' | 'error' | 'warning' | 'info' | 'debug'

export interface CrashDetails {
  level?: CrashLevel
  tags?: Record<string, string>
  extra?: Record<string, unknown>
  transactionName?: string
}

export interface CrashUser {
  id?: string
  email?: string
  username?: string
  phoneNumber?: string
}

export interface CrashReporter {
  /** Does nothing without a DSN in the settings. */
  start(options: { environment: string; sampleRate: number }): void
  message(text: string, details?: CrashDetails): void
  exception(error: unknown, details?: CrashDetails): void
  setTag(name: string, value: string | boolean): void
  setUser(user: CrashUser | null): void
  /** Wraps the root component, so that error reports list the reader's last touches. */
  wrap<Props extends Record<string, unknown>>(root: ComponentType<Props>): ComponentType<Props>
  /** Called for JavaScript errors that nothing else has caught. */
  onScriptError(handler: (error: unknown, isFatal: boolean) => void): void
}
