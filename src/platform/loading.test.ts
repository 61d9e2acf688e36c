import { readdirSync } from 'node:fs'

const services = readdirSync(__dirname, { withFileTypes: true })
  .filter(entry => entry.isDirectory())
  .map(entry => entry.name)

test.each(services)('platform/%s can be imported in a unit test', name => {
  expect(Object.keys(require(`./${name}`))).not.toEqual([])
})
