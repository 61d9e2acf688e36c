import { getOptimisticData } from './markSectionRead'
import { sectionOfQuery } from './notificationSections'

test.each([
  ['STORY', false, { all: 3, activity: 3, story: 0 }],
  ['ACTIVITY', false, { all: 4, activity: 0, story: 4 }],
  ['STORY', true, { all: 0, activity: 0, story: 0 }],
] as const)('marking %s read (by a change of tab: %s) leaves %o', (section, isChangeTab, left) => {
  expect(getOptimisticData({ story: 4, activity: 3 }, section, isChangeTab)).toEqual(left)
})

test.each([
  ['?tab=activity', 'ACTIVITY'],
  ['tab=Activity', 'ACTIVITY'],
  ['tab=activity&tab=activity', 'STORY'],
  [undefined, 'STORY'],
])('the query string %s opens the section %s', (query, section) => {
  expect(sectionOfQuery(query)).toBe(section)
})
