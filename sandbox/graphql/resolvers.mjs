import * as account from './fields/account.mjs'
import * as collections from './fields/collections.mjs'
import * as comments from './fields/comments.mjs'
import * as drafts from './fields/drafts.mjs'
import * as feeds from './fields/feeds.mjs'
import * as media from './fields/media.mjs'
import * as notifications from './fields/notifications.mjs'
import * as people from './fields/people.mjs'
import * as polls from './fields/polls.mjs'
import * as responses from './fields/responses.mjs'
import * as search from './fields/search.mjs'
import * as stories from './fields/stories.mjs'
import * as topics from './fields/topics.mjs'
import * as widgets from './fields/widgets.mjs'
import { currentSchema } from './schema.mjs'

/**
 * Resolvers by type name and field, for fields that aren't simply a property of the record. Each module exports one
 * object for each type that it has resolvers for.
 */
export const resolvers = {}

const modules = [
  account,
  collections,
  comments,
  drafts,
  feeds,
  media,
  notifications,
  people,
  polls,
  responses,
  search,
  stories,
  topics,
  widgets,
]

for (const module of modules) {
  for (const [type, fields] of Object.entries(module)) {
    if (/^[A-Z]/.test(type)) resolvers[type] = { ...resolvers[type], ...fields }
  }
}

// A resolver with a misspelt name would never be called. Its field would silently be null, as would an operation
// without a resolver. So the sandbox refuses to start.
const schema = currentSchema()
const unknownFields = Object.entries(resolvers).flatMap(([type, fields]) =>
  namesMissingIn(schema.getType(type)?.getFields?.() ?? {}, type, fields),
)
const withoutResolver = [schema.getQueryType(), schema.getMutationType()].flatMap(type =>
  namesMissingIn(resolvers[type.name], type.name, type.getFields()),
)
if (unknownFields.length > 0) throw new Error(`schema.graphql has no ${unknownFields.join(', ')}`)
if (withoutResolver.length > 0)
  throw new Error(`sandbox/graphql/fields has no ${withoutResolver.join(', ')}`)

function namesMissingIn(known, type, fields) {
  return Object.keys(fields)
    .filter(field => !(field in known))
    .map(field => `${type}.${field}`)
}
