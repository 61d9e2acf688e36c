import { type DefinitionNode, type DocumentNode, getOperationAST, Kind, parse } from 'graphql'

const ownTexts = new WeakMap<DocumentNode, string>()

/**
 * Builds one document: the text's own definition first, then every appended document in listed
 * order, each fragment once. The order is wire format: the printed text is hashed. The texts are
 * parsed when something first reads the document, since a screen needs few of them.
 */
export function gql(texts: TemplateStringsArray, ...appended: DocumentNode[]): DocumentNode {
  const text = texts.join('')
  const document: DocumentNode = {
    kind: Kind.DOCUMENT,
    get definitions() {
      const value = collectDefinitions(text, appended)
      // Who copies the document to change it finds an ordinary field.
      Object.defineProperty(document, 'definitions', { value, writable: true })
      return value
    },
  }
  ownTexts.set(document, text)
  return document
}

/** Spares a document of `gql` the parsing. */
export function operationName(document: DocumentNode): string {
  const ownName = ownTexts.get(document)?.match(/^\s*(?:query|mutation)\s+(\w+)/)?.[1]
  return ownName ?? getOperationAST(document)?.name?.value ?? ''
}

function collectDefinitions(text: string, appended: DocumentNode[]) {
  const own = parse(text, { noLocation: true })
  const kept: DefinitionNode[] = []
  const fragmentNames = new Set<string>()
  for (const definition of [own, ...appended].flatMap(document => document.definitions)) {
    if (definition.kind === Kind.FRAGMENT_DEFINITION) {
      if (fragmentNames.has(definition.name.value)) continue
      fragmentNames.add(definition.name.value)
    }
    kept.push(definition)
  }
  return kept
}
