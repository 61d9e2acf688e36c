import { type DefinitionNode, Kind, print } from 'graphql'
import { gql } from './gql'

const media = gql`fragment Media on Media { id }`
const microUser = gql`fragment MicroUser on User { id }`
const user = gql`fragment User on User { ...MicroUser photo { ...Media } } ${microUser} ${media}`
const otherMedia = gql`fragment Media on Media { url }`

const nameOf = (definition: DefinitionNode) => 'name' in definition && definition.name?.value

test('a document has its own definition first, then each fragment once, in the given order', () => {
  const document = gql`query find { A { ...User } B { ...Media } } ${media} ${user} ${otherMedia}`
  expect(document.kind).toBe(Kind.DOCUMENT)
  expect(document.definitions.map(nameOf)).toEqual(['find', 'Media', 'User', 'MicroUser'])
  expect(print(document)).not.toContain('url')
})
