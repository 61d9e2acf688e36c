import { getString } from '@/core/data/store'

/** Old addresses that are still in use, by their lower-case path. */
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

/** Where a path without its first slash leads now; the service's table wins over the app's own. */
export function redirected(path: string) {
  const table = new Map([...builtIn, ...storedRedirects()])
  return handleRedirectPath(table.get(path.toLowerCase()) || path)
}

/** An older name of the section. */
export const handleRedirectPath = (path: string) =>
  path.replace(/^top-news(?=\/|$)/i, 'breakingnews')

/** The last table of the configuration service, whose editors write a first slash or leave it out. */
function storedRedirects(): [from: string, to: string][] {
  try {
    const pairs = JSON.parse(getString('redirect-configs')) as [string, { to: string }][]
    return pairs.map(([from, { to }]) => [from.replace(/^\/+/, ''), to.replace(/^\/+/, '')])
  } catch {
    return []
  }
}
