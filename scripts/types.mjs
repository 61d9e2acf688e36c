// Writes the TypeScript types of the schema and of every operation in the app, and the constants of the schema's
// enumerations. Reports each document that the content API would reject. The others still get their types.

import { watch } from 'node:fs'
import { readFile, writeFile } from 'node:fs/promises'
import { fileURLToPath } from 'node:url'
import { codegen } from '@graphql-codegen/core'
import * as typescriptPlugin from '@graphql-codegen/typescript'
import * as operationsPlugin from '@graphql-codegen/typescript-operations'
import { gqlPluckFromCodeStringSync } from '@graphql-tools/graphql-tag-pluck'
import { glob } from 'glob'
import {
  buildSchema,
  Kind,
  lexicographicSortSchema,
  parse,
  specifiedRules,
  validate,
  visit,
} from 'graphql'

const root = fileURLToPath(new URL('..', import.meta.url))
const schemaFiles = ['schema', 'localSchema'].map(name => `${root}src/core/data/${name}.graphql`)
const scalars = { ID: 'string', DateTime: 'string', JSON: 'unknown' }

async function readDocuments() {
  const files = await glob('src/**/*.{ts,tsx}', {
    cwd: root,
    ignore: ['**/*.test.*', '**/types.ts', '**/schemaTypes.ts'],
  })
  const definitions = []
  const problems = []
  for (const file of files.sort()) {
    const text = await readFile(root + file, 'utf8')
    if (!text.includes('gql`')) continue
    try {
      for (const source of gqlPluckFromCodeStringSync(file, text, {
        globalGqlIdentifierName: ['gql'],
        skipIndent: true,
      })) {
        for (const definition of parse(source.body).definitions)
          definitions.push({ file, definition })
      }
    } catch (error) {
      problems.push(`${file}: ${error.message}`)
    }
  }
  return { definitions, problems }
}

const capitalised = name => name.charAt(0).toUpperCase() + name.slice(1)

/** An operation with the same name as a fragment ("follow") gets types with the ending "Operation". */
function renameClashing(definitions) {
  const fragments = new Set(
    definitions.filter(node => node.kind === Kind.FRAGMENT_DEFINITION).map(node => node.name.value),
  )
  return definitions.map(node =>
    node.kind === Kind.OPERATION_DEFINITION && fragments.has(capitalised(node.name.value))
      ? { ...node, name: { ...node.name, value: `${node.name.value}Operation` } }
      : node,
  )
}

const spreadsIn = definition => {
  const names = new Set()
  visit(definition, { FragmentSpread: node => void names.add(node.name.value) })
  return names
}

/** The definitions that are valid. Each is checked together with the fragments that it uses. */
function validDefinitions(schema, entries, problems) {
  const fragments = new Map()
  const names = new Set()
  const unique = entries.filter(({ file, definition }) => {
    const name = `${definition.kind === Kind.FRAGMENT_DEFINITION ? 'fragment' : 'operation'} ${definition.name?.value}`
    if (names.has(name)) problems.push(`${file}: ${name} is defined twice`)
    else if (definition.kind === Kind.FRAGMENT_DEFINITION)
      fragments.set(definition.name.value, definition)
    const isNew = !names.has(name)
    names.add(name)
    return isNew
  })
  const rules = specifiedRules.filter(rule => rule.name !== 'NoUnusedFragmentsRule')
  return unique.filter(({ file, definition }) => {
    const reached = new Map()
    const queue = [...spreadsIn(definition)]
    while (queue.length > 0) {
      const name = queue.pop()
      if (reached.has(name) || !fragments.has(name)) continue
      reached.set(name, fragments.get(name))
      queue.push(...spreadsIn(fragments.get(name)))
    }
    reached.delete(definition.kind === Kind.FRAGMENT_DEFINITION ? definition.name.value : '')
    const errors = validate(
      schema,
      { kind: Kind.DOCUMENT, definitions: [definition, ...reached.values()] },
      rules,
    )
    for (const error of errors)
      problems.push(`${file}: ${definition.name?.value}: ${error.message}`)
    return errors.length === 0
  })
}

async function generate() {
  const schemaText = (await Promise.all(schemaFiles.map(file => readFile(file, 'utf8')))).join('\n')
  // Sorted by name, so that the order doesn't depend on the schema files.
  const schema = lexicographicSortSchema(buildSchema(schemaText))
  const { definitions, problems } = await readDocuments()
  const valid = validDefinitions(schema, definitions, problems)
  const common = {
    scalars,
    enumsAsConst: true,
    skipTypename: false,
    avoidOptionals: { field: true, inputValue: false },
    maybeValue: 'T | null',
    namingConvention: capitalised,
  }
  const run = (plugin, name, config, documents) =>
    codegen({
      schema: parse(schemaText),
      schemaAst: schema,
      documents,
      config: { ...common, ...config },
      filename: `${name}.ts`,
      plugins: [{ [name]: {} }],
      pluginMap: { [name]: plugin },
      skipDocumentsValidation: true,
    })
  const schemaTypes = await run(typescriptPlugin, 'typescript', {}, [])
  const operationTypes = await run(
    operationsPlugin,
    'typescript-operations',
    {
      namespacedImportName: 'Schema',
      omitOperationSuffix: true,
      inlineFragmentTypes: 'combine',
      exportFragmentSpreadSubTypes: true,
      nonOptionalTypename: true,
      skipTypeNameForRoot: true,
    },
    [
      {
        location: 'app',
        document: {
          kind: Kind.DOCUMENT,
          definitions: renameClashing(valid.map(entry => entry.definition)),
        },
      },
    ],
  )
  await writeIfChanged(`${root}src/core/data/schemaTypes.ts`, schemaTypes)
  // Written even if nothing changed, because `prepare` compares its date with the schema's.
  await writeFile(
    `${root}src/core/data/types.ts`,
    `import type * as Schema from './schemaTypes'\n\n${operationTypes}`,
  )
  const count = valid.filter(entry => entry.definition.kind === Kind.OPERATION_DEFINITION).length
  console.log(`${count} operations typed${problems.length ? `, ${problems.length} problems:` : ''}`)
  for (const problem of problems) console.log(`  ${problem}`)
  return problems.length === 0
}

/** Doesn't touch an unchanged file: the app imports the constants, so a running bundler would reload. */
async function writeIfChanged(file, text) {
  const old = await readFile(file, 'utf8').catch(() => '')
  if (old !== text) await writeFile(file, text)
}

if (process.argv.includes('--watch')) {
  let timer
  const generateSoon = () => {
    clearTimeout(timer)
    timer = setTimeout(() => generate().catch(error => console.log(error.message)), 300)
  }
  watch(`${root}src`, { recursive: true }, (_event, file) => {
    if (file && !/(types|schemaTypes)\.ts$/.test(file)) generateSoon()
  })
  generateSoon()
} else if (!(await generate())) process.exitCode = 1
