import { type DefinitionNode, type DocumentNode, getOperationAST, Kind, parse } from 'graphql'

const ownTexts = new WeakMap<DocumentNode, string>()

/**
 * Builds a document: first the definition in the text, then the appended documents in their order, each fragment once.
 * Don't change that order, because the server identifies a persisted query by the hash of its printed text.
 *
 * The text is parsed when its `definitions` are first read, because a screen needs only a few documents.
 */
export function gql(texts: TemplateStringsArray, ...appended: DocumentNode[]): DocumentNode {
  const text = texts.join('')
  const document: DocumentNode = {
    kind: Kind.DOCUMENT,
    get definitions() {
      const value = collectDefinitions(text, appended)
      // Replaces the getter by its value, so that the text is parsed only once.
      Object.defineProperty(document, 'definitions', { value, writable: true })
      return value
    },
  }
  ownTexts.set(document, text)
  return document
}

/** The name of a document's operation. The text of a `gql` document isn't parsed for this. */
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
