/** The spacing scale. Any other number is ignored: pass it in `style`. */
export const SPACES = [0, 4, 6, 8, 12, 16, 20, 24, 32, 40] as const

export type Space = (typeof SPACES)[number]

const steps = new Set<unknown>(SPACES)

export function isSpace(value: unknown): value is Space {
  return steps.has(value)
}
