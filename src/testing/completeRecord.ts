import {
  type DocumentNode,
  type FragmentDefinitionNode,
  Kind,
  type SelectionSetNode,
} from 'graphql'

type Value = Record<string, unknown>

/**
 * Returns `known` with null for each missing field that the document selects. Objects of a union need their
 * `__typename`.
 */
export function completeRecord<Data>(document: DocumentNode, known: object): Data {
  const fragments = new Map<string, FragmentDefinitionNode>()
  for (const definition of document.definitions) {
    if (definition.kind === Kind.FRAGMENT_DEFINITION) {
      fragments.set(definition.name.value, definition)
    }
  }

  const complete = (selectionSet: SelectionSetNode, value: unknown): unknown => {
    if (Array.isArray(value)) return value.map(item => complete(selectionSet, item))
    if (typeof value !== 'object' || value === null) return value
    const record = { ...value } as Value
    for (const selection of selectionSet.selections) {
      if (selection.kind === Kind.FIELD) {
        const key = (selection.alias ?? selection.name).value
        const field = record[key] ?? null
        record[key] = selection.selectionSet ? complete(selection.selectionSet, field) : field
        continue
      }
      const fragment =
        selection.kind === Kind.FRAGMENT_SPREAD ? fragments.get(selection.name.value) : selection
      if (!fragment) continue
      const type = fragment.typeCondition?.name.value
      const isOther = selection.kind === Kind.INLINE_FRAGMENT && type !== record.__typename
      if (isOther) continue
      if (selection.kind === Kind.FRAGMENT_SPREAD) record.__typename ??= type
      Object.assign(record, complete(fragment.selectionSet, record))
    }
    return record
  }

  const [own] = document.definitions
  if (own.kind !== Kind.OPERATION_DEFINITION && own.kind !== Kind.FRAGMENT_DEFINITION) {
    throw new Error('The document begins with neither an operation nor a fragment')
  }
  const type = own.kind === Kind.FRAGMENT_DEFINITION ? own.typeCondition.name.value : undefined
  return complete(own.selectionSet, type ? { __typename: type, ...known } : known) as Data
}
