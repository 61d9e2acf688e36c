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

const forms: Record<Setting['kind'], { test: (value: string) => boolean; says: string }> = {
  text: { test: () => true, says: 'a text' },
  url: { test: value => /^https?:\/\/[^\s/]+/.test(value), says: 'an http(s) address' },
  host: { test: value => /^[^\s/:]+(:\d+)?$/.test(value), says: 'a host name without "https://"' },
  stage: {
    test: value => ['development', 'staging', 'preview', 'production'].includes(value),
    says: 'development, staging, preview or production',
  },
  count: { test: value => /^\d+$/.test(value), says: 'a whole number' },
}

/**
 * Uses the fallback for values that aren't set. Throws at the start of the app if a value is invalid, with all of
 * them in one message.
 */
export function readSettings<const Table extends Record<string, Setting>>(
  table: Table,
): Values<Table> {
  const wrong: string[] = []
  const entries = Object.entries(table).map(([key, { kind, value, fallback }]) => {
    const used = value === undefined ? fallback : value.trim()
    if (!forms[kind].test(used)) {
      const name = `EXPO_PUBLIC_${key.replace(/^PUBLIC_/, '')}`
      wrong.push(`${name} is ${JSON.stringify(used)} but must be ${forms[kind].says}`)
    }
    return [key, kind === 'count' ? Number(used) : used]
  })
  if (wrong.length > 0) throw new Error(`Settings: ${wrong.join('; ')}.`)
  return Object.fromEntries(entries) as Values<Table>
}
