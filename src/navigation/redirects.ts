import { getString } from '@/core/data/store'

/** Old paths to which links still exist. `from` must be in lower case, like the keys that `redirected` looks up. */
const builtIn: [from: string, to: string][] = [
  ['haji2025', 'topic/haji-2025'],
  ['halalliving', 'topic/halal-living'],
  ['channel/opini-dan-cerita', 'opini-cerita'],
  ['channel/opini-cerita', 'opini-cerita'],
  ['opini-dan-cerita', 'opini-cerita'],
  ['editors-pick', 'opini-cerita'],
  ['channel/buzz', 'channel/entertainment'],
  ['greeninitiative', 'topic/green-initiative'],
  [
    'how-to-tekno/13-rekomendasi-laptop-gaming-terbaik-2024-dan-spesifikasinya-21wlss2hwlw',
    'lorvantatech/6-rekomendasi-laptop-untuk-gaming-dengan-prosesor-amd-ryzen-23pQ9OEFl0X',
  ],
]

/**
 * The current path for an old one, without the leading slash. The configuration service's table overrides the
 * built-in one.
 */
export function redirected(path: string) {
  const table = new Map([...builtIn, ...storedRedirects()])
  return handleRedirectPath(table.get(path.toLowerCase()) || path)
}

/** "top-news" is an older name of the section "breakingnews". */
export const handleRedirectPath = (path: string) =>
  path.replace(/^top-news(?=\/|$)/i, 'breakingnews')

/** The last table from the configuration service. Its entries may have a leading slash or not. */
function storedRedirects(): [from: string, to: string][] {
  try {
    const pairs = JSON.parse(getString('redirect-configs')) as [string, { to: string }][]
    return pairs.map(([from, { to }]) => [from.replace(/^\/+/, ''), to.replace(/^\/+/, '')])
  } catch {
    return []
  }
}
