import { type DefinitionNode, type DocumentNode, Kind, parse } from 'graphql'

/**
 * Builds one document: the text's own definition first, then every appended document in listed
 * order, each fragment once. The order is wire format: the printed text is hashed.
 */
export function gql(texts: TemplateStringsArray, ...appended: DocumentNode[]): DocumentNode {
  const own = parse(texts.join(''), { noLocation: true })
  const kept: DefinitionNode[] = []
  const fragmentNames = new Set<string>()
  for (const definition of [own, ...appended].flatMap(document => document.definitions)) {
    if (definition.kind === Kind.FRAGMENT_DEFINITION) {
      if (fragmentNames.has(definition.name.value)) continue
      fragmentNames.add(definition.name.value)
    }
    kept.push(definition)
  }
  return { kind: Kind.DOCUMENT, definitions: kept }
}
