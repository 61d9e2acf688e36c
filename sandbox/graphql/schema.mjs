import { readFileSync, watchFile } from 'node:fs'
import { fileURLToPath } from 'node:url'
import { buildSchema } from 'graphql'

const file = fileURLToPath(new URL('../../src/core/data/schema.graphql', import.meta.url))

let schema = buildSchema(readFileSync(file, 'utf8'))

export const currentSchema = () => schema

/**
 * Reloads the schema when its file changes. If the file is invalid, because it is still being written, the last valid
 * schema stays.
 */
export function watchSchemaFile(onChange) {
  watchFile(file, { interval: 700, persistent: false }, () => {
    try {
      schema = buildSchema(readFileSync(file, 'utf8'))
      onChange()
    } catch (error) {
      console.log(`schema.graphql: ${error.message}`)
    }
  })
}
