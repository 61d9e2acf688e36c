import { format } from 'node:util'

const complaints = new Set<string>()

/** Notes what would go wrong on a phone. Thrown, it might be swallowed by the app. */
export const complain = (text: string) => void complaints.add(text)

/** All since it was last asked. */
export function takeComplaints() {
  const taken = [...complaints]
  complaints.clear()
  return taken
}

const harmless = [
  // The app runs by itself here, not step by step.
  /not wrapped in act\(|not configured to support act\(/,
  // The stack navigator's own import.
  /^InteractionManager has been deprecated/,
]

console.error = console.warn = (...values: unknown[]) => {
  const text = format(...values)
  if (!harmless.some(pattern => pattern.test(text))) complain(text.slice(0, 600))
}
