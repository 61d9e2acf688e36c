import { readFileSync } from 'node:fs'
import { buildSchema, isEnumType } from 'graphql'
import * as enums from './enums'

const schema = buildSchema(
  ['schema', 'localSchema']
    .map(name => readFileSync(`${__dirname}/${name}.graphql`, 'utf8'))
    .join('\n'),
)

test('the constants hold exactly the enumerations of the schema, each value its own name', () => {
  const declared = Object.values(schema.getTypeMap())
    .filter(isEnumType)
    .filter(type => !type.name.startsWith('__'))
    .map(type => [type.name, Object.fromEntries(type.getValues().map(({ name }) => [name, name]))])
  expect({ ...enums }).toEqual(Object.fromEntries(declared))
})
