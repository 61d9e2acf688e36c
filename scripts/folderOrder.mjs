// The order of the folders under src. Each may use those before it, never those after it.
// After a change here, `npm run folders` writes the linter's rules anew.

/** Each row names the folders of one place. A path belongs to the place that names it most closely. */
export const folderOrder = [
  ['settings'],
  ['platform'],
  ['document'],
  ['core'],
  ['uikit'],
  ['uikit2'],
  ['tracking'],
  ['shell'],
  ['navigation'],
  ['features/*/operations'],
  ['features/media'],
  ['features/widgets/polls'],
  ['features/widgets/ministry-report'],
  ['features/home-classic'],
  ['features/sharing'],
  ['features/notifications'],
  ['features/running-news'],
  ['features/widgets'],
  ['story/render'],
  ['features/channels'],
  ['features/profile'],
  ['features/premium'],
  ['features/comments'],
  ['features/search'],
  ['features/home'],
  ['features/account'],
  ['features/writing'],
  ['features/*/pages', 'story/detail'],
  ['app'],
]

/** Code that runs at every start, where the first kit's index would run the whole kit with it. */
export const startUpCode = [
  'app/*.tsx',
  'app/gates/**',
  'app/reimagined/**',
  'features/home/**',
  'navigation/**',
  'shell/**',
  'tracking/**',
]
