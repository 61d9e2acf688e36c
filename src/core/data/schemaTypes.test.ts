import * as enumerations from './schemaTypes'

// The app uses only some of the enumerations, so no other test fails if the schema lacks one.
test('the schema has all enumerations of the content API, and each value is its own name', () => {
  const values = Object.values(enumerations).flatMap(enumeration => Object.entries(enumeration))
  expect(Object.keys(enumerations).length).toBeGreaterThanOrEqual(145)
  expect(values.length).toBeGreaterThanOrEqual(586)
  expect(values.filter(([name, value]) => name !== value)).toEqual([])
})
