import { format } from 'node:util'

const problems = new Set<string>()

/** Records a problem. Throwing it wouldn't be enough, because the app may catch the error. */
export const reportProblem = (text: string) => void problems.add(text)

/** Returns the problems since the last call. */
export function takeProblems() {
  const taken = [...problems]
  problems.clear()
  return taken
}

const harmless = [
  // The tests don't wrap the app's own updates in `act`.
  /not wrapped in act\(|not configured to support act\(/,
  // The stack navigator imports `InteractionManager`.
  /^InteractionManager has been deprecated/,
]

console.error = console.warn = (...values: unknown[]) => {
  const text = format(...values)
  if (!harmless.some(pattern => pattern.test(text))) reportProblem(text.slice(0, 600))
}
