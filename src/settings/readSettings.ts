export type ReleaseStage = 'development' | 'staging' | 'preview' | 'production'

interface Setting {
  kind: 'text' | 'url' | 'host' | 'stage' | 'count'
  value: string | undefined
  fallback: string
}

type Values<Table extends Record<string, Setting>> = {
  [Key in keyof Table]: Table[Key]['kind'] extends 'stage'
    ? ReleaseStage
    : Table[Key]['kind'] extends 'count'
      ? number
      : string
}

const formats: Record<Setting['kind'], { test: (value: string) => boolean; description: string }> =
  {
    text: { test: () => true, description: 'a text' },
    url: { test: value => /^https?:\/\/[^\s/]+/.test(value), description: 'an http(s) address' },
    host: {
      test: value => /^[^\s/:]+(:\d+)?$/.test(value),
      description: 'a host name without "https://"',
    },
    stage: {
      test: value => ['development', 'staging', 'preview', 'production'].includes(value),
      description: 'development, staging, preview or production',
    },
    count: { test: value => /^\d+$/.test(value), description: 'a whole number' },
  }

/**
 * Uses the fallback for values that aren't set. Throws at the start of the app if any value is invalid. The
 * message lists all invalid values.
 */
export function readSettings<const Table extends Record<string, Setting>>(
  table: Table,
): Values<Table> {
  const problems: string[] = []
  const entries = Object.entries(table).map(([key, { kind, value, fallback }]) => {
    const used = value === undefined ? fallback : value.trim()
    if (!formats[kind].test(used)) {
      const name = `EXPO_PUBLIC_${key.replace(/^PUBLIC_/, '')}`
      problems.push(`${name} is ${JSON.stringify(used)} but must be ${formats[kind].description}`)
    }
    return [key, kind === 'count' ? Number(used) : used]
  })
  if (problems.length > 0) throw new Error(`Settings: ${problems.join('; ')}.`)
  return Object.fromEntries(entries) as Values<Table>
}
