import type { ComponentType } from 'react'

const files = require.context('./sections', false, /\.tsx$/, 'lazy')

/** The sections by name; the code of one is fetched when it is opened. */
export const sections = Object.fromEntries(
  files
    .keys()
    .sort()
    .map(key => [
      key.replace(/^\.\/|\.tsx$/g, ''),
      () => files<Promise<{ default: ComponentType }>>(key),
    ]),
)
