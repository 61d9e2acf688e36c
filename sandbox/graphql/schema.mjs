import { readFileSync, watchFile } from 'node:fs'
import { fileURLToPath } from 'node:url'
import { buildSchema } from 'graphql'

const file = fileURLToPath(new URL('../../src/core/data/schema.graphql', import.meta.url))

let schema = buildSchema(readFileSync(file, 'utf8'))

export const currentSchema = () => schema

/** The app's schema grows while the sandbox runs; a half-written file leaves the last good one. */
export function followSchemaFile(onChange) {
  watchFile(file, { interval: 700, persistent: false }, () => {
    try {
      schema = buildSchema(readFileSync(file, 'utf8'))
      onChange()
    } catch (error) {
      console.log(`schema.graphql: ${error.message}`)
    }
  })
}
