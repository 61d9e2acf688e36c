/*
 * Finds the section files by their names and sorts them into groups by prefix, so that a new file
 * with a known prefix appears without being registered. The names are known at once, but a
 * section's code is fetched only when `loadSection` calls the context. The name links the steps:
 * it is cut from the key, decides group, rank and title, and is turned back into a key for
 * loading.
 */
import type { ComponentType } from 'react'

const files = require.context('./sections', false, /\.tsx$/, 'lazy')
/**
 * './FirstAlert.tsx' becomes 'FirstAlert'. Sorting here gives sections of equal rank their
 * alphabetical order, because the later sort is stable.
 */
const names = files
  .keys()
  .map(key => key.replace(/^\.\/|\.tsx$/g, ''))
  .sort()

export interface Section {
  /** The name of the section's file, which is also in its URL. */
  name: string
  title: string
}

interface Group {
  title: string
  sections: Section[]
}

/** The basic components come first. Sections that aren't listed here come last. */
const order = [
  'FirstColors',
  'FirstIcons',
  'FirstPrimitives',
  'FirstValues',
  'FirstButton',
  'FirstBadge',
  'FirstAvatar',
  'FirstTags',
  'FirstLoading',
  'FirstAlert',
  'FirstLists',
  'FirstForms',
  'FirstModals',
  'FirstTooltip',
  'FirstTabs',
  'FirstTable',
  'FirstThumbnails',
  'FirstNewsCards',
  'FirstCarousel',
  'FirstRunningNews',
  'FirstCollections',
  'FirstPeople',
  'FirstStoryBlocks',
  'FirstCTACards',
  'FirstStates',
  'FirstComments',
  'FirstReactions',
  'FirstAudio',
  'FirstVideoStories',
  'FirstVideoStreaming',
  'FirstQuickCount',
  'FirstMinistryReport',
  'FirstTimeSignal',
  'FirstTimeSignalTable',
  'FirstExperiments',
]

/**
 * Built while the module loads, so `names` and `order` must be defined above. The functions below
 * are hoisted.
 */
export const groups: Group[] = [
  groupOf('First kit', 'First'),
  groupOf('Second kit', 'Second'),
  groupOf('Feeds', 'Home'),
  groupOf('Stories', 'Story'),
]

/** Loads a section's code when it is opened. */
export const loadSection = (name: string) =>
  files<Promise<{ default: ComponentType }>>(`./${name}.tsx`)

function groupOf(title: string, prefix: string): Group {
  const own = names.filter(name => name.startsWith(prefix))
  // An unlisted name ranks at `order.length`, behind each listed one; a bare `indexOf` would give
  // -1 and put it first.
  const rank = (name: string) => (order.includes(name) ? order.indexOf(name) : order.length)
  return {
    title,
    sections: own
      .sort((one, other) => rank(one) - rank(other))
      .map(name => ({ name, title: toWords(name.slice(prefix.length)) })),
  }
}

/** "CTACards" becomes "CTA cards". */
function toWords(name: string) {
  // The lookahead makes a run of capitals give back the one that starts the next word: "CTAC"
  // shrinks to "CTA", and "Cards" follows. A name without a match stays whole.
  const words = name.match(/[A-Z]+(?![a-z])|[A-Z][a-z]+/g) ?? [name]
  return words.map((word, index) => (index > 0 ? word.toLowerCase() : word)).join(' ')
}
