/*
 * Runs a GraphQL operation from its text to its result. readDocument parses and validates the text
 * and caches the outcome, then execute() calls fieldResolver for each field. That function uses an
 * entry of `resolvers` if there is one, otherwise the property of the record, and fills in missing
 * values so that incomplete records still give a valid response.
 */
import { createHash } from 'node:crypto'
import {
  execute,
  getNamedType,
  isAbstractType,
  isEnumType,
  isListType,
  isNonNullType,
  isObjectType,
  parse,
  TypeInfo,
  validate,
  visit,
  visitWithTypeInfo,
} from 'graphql'
import { ApiError, notFound } from './apiError.mjs'
import { resolvers } from './resolvers.mjs'
import { currentSchema, watchSchemaFile } from './schema.mjs'

const documents = new Map()
// A cached entry holds the result of validation against one schema, so it is of no use once the
// schema changes.
watchSchemaFile(() => documents.clear())

/** Executes one operation. Documents are parsed and validated once, and cached by their text. */
export async function run({ query, operationName, variables }, context) {
  const entry = documents.get(query) ?? readDocument(query)
  // A refused document has no `document` to execute, so its errors must be returned here. The
  // errors for uncertain fields are cached separately, because it depends on the world of each
  // request whether they apply.
  const errors = entry.errors ?? (context.world.hasUncertainFields ? [] : entry.uncertain)
  if (errors.length > 0) return { errors }
  const result = await execute({
    schema: currentSchema(),
    document: entry.document,
    operationName,
    variableValues: variables ?? {},
    contextValue: context,
    fieldResolver,
    typeResolver,
  })
  // An ApiError is an intended answer and isn't logged. Any other error thrown during execution is
  // printed with the operation's name.
  for (const { originalError } of result.errors ?? []) {
    if (originalError && !(originalError instanceof ApiError))
      console.log(operationName, originalError)
  }
  return result
}

export const digestOf = text => createHash('sha256').update(text).digest('hex')

function readDocument(query) {
  let entry
  try {
    const document = parse(query, { noLocation: true })
    const problems = validate(currentSchema(), document)
    for (const problem of problems.slice(0, 5)) console.log(`refused: ${problem.message}`)
    entry =
      problems.length > 0
        ? { errors: problems }
        : { document, uncertain: findUncertainFieldErrors(document) }
  } catch (error) {
    // A syntax error is cached like any other result, so the same text isn't parsed again.
    entry = { errors: [error] }
  }
  documents.set(query, entry)
  return entry
}

/** The errors of a server that doesn't have the fields which the schema marks as `@uncertain`. */
function findUncertainFieldErrors(document) {
  const types = new TypeInfo(currentSchema())
  const errors = []
  const enter = () => {
    const field = types.getFieldDef()
    // Built-in fields such as __typename have no astNode and are passed over.
    if (!field?.astNode?.directives.some(({ name }) => name.value === 'uncertain')) return
    const message = `Cannot query field "${field.name}" on type "${types.getParentType()}".`
    errors.push({ message, extensions: { code: 'GRAPHQL_VALIDATION_FAILED' } })
  }
  visit(document, visitWithTypeInfo(types, { Field: enter }))
  return errors
}

function fieldResolver(source, args, context, info) {
  const { parentType, fieldName, returnType } = info
  const resolver = resolvers[parentType.name]?.[fieldName]
  // A resolver takes precedence over a property of the same name. At the root there may be no
  // source, hence the optional access.
  const value = resolver ? resolver(source, args, context, info) : source?.[fieldName]
  // `??` keeps valid values such as 0 and false. The last step is reached only for nullable
  // fields, because emptyValueOf always finds a value for the others.
  const withDefault = resolved => resolved ?? emptyValueOf(returnType, args) ?? nullOrNotFound(info)
  return value instanceof Promise ? value.then(withDefault) : withDefault(value)
}

/** A query for a single record that isn't found returns an error and null. */
function nullOrNotFound({ parentType, returnType }) {
  if (parentType.name !== 'Query' || isListType(returnType)) return null
  // Puts a space before each capital that follows a small letter, so the type DailyDigest is
  // reported as "daily digest". The type is nullable at this point, so it has a name of its own.
  throw notFound(returnType.name.replace(/(?<=[a-z])[A-Z]/g, ' $&').toLowerCase())
}

function typeResolver(value, _context, _info, abstractType) {
  // Records without a __typename are taken for the first possible type of the interface or union.
  return value.__typename ?? currentSchema().getPossibleTypes(abstractType)[0].name
}

/**
 * The value of a field that the record doesn't have: null where the schema allows it, an empty page for a paged list,
 * otherwise the emptiest valid value of the type.
 */
function emptyValueOf(type, args) {
  if (!isNonNullType(type)) return isPage(type) ? emptyPage(args) : null
  const inner = type.ofType
  if (isListType(inner)) return []
  if (isPage(inner)) return emptyPage(args)
  if (isEnumType(inner)) return inner.getValues()[0].value
  // The concrete type must be named here, as an empty object alone wouldn't show which one is
  // meant. Its own fields are then filled in the same way.
  if (isAbstractType(inner)) return { __typename: currentSchema().getPossibleTypes(inner)[0].name }
  if (isObjectType(inner)) return {}
  return { Int: 0, Float: 0, Boolean: false }[inner.name] ?? ''
}

/**
 * A paged list is recognised by its cursorInfo field, so each new page type needs one to get an
 * empty page by default.
 */
const isPage = type => isObjectType(type) && 'cursorInfo' in getNamedType(type).getFields()

/**
 * Repeats the cursor and size of the request, with defaults for arguments that were left out.
 */
const emptyPage = ({ cursor = '1', cursorType = 'PAGE', size = 10 }) => ({
  edges: [],
  cursorInfo: { size, count: 0, countPage: 0, cursor, cursorType, nextCursor: '', hasMore: false },
})
