import * as collections from './fields/collections.mjs'
import * as feeds from './fields/feeds.mjs'
import * as media from './fields/media.mjs'
import * as stories from './fields/stories.mjs'
import * as topics from './fields/topics.mjs'

/**
 * By type name, then by field: what a record doesn't simply carry. A module exports one object for
 * each type that it knows something about.
 */
export const resolvers = {}

for (const module of [collections, feeds, media, stories, topics]) {
  for (const [type, fields] of Object.entries(module)) {
    if (/^[A-Z]/.test(type)) resolvers[type] = { ...resolvers[type], ...fields }
  }
}
