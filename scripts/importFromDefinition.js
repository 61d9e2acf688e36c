// Metro bundles whole modules, so an import from an index would bring all files that it exports from, hundreds of
// them. This Babel plugin replaces such an import by one from the file that defines the name.
const { existsSync, readFileSync } = require('node:fs')
const { dirname, join, posix } = require('node:path')

const folderOf = library => dirname(require.resolve(`${library}/package.json`))
const kits = join(__dirname, '../src')

/** For each library and each of the app's kits, the file that defines a name. */
const libraries = {
  'date-fns': name => [`date-fns/${name}`, name],
  graphql: name => definition('graphql', folderOf('graphql'), 'index.mjs', name),
  rxjs: name => definition('rxjs', join(folderOf('rxjs'), 'dist/esm5'), 'index.js', name),
  '@/uikit': name => definition('@/uikit', join(kits, 'uikit'), 'index.ts', name),
  '@/uikit2': name => definition('@/uikit2', join(kits, 'uikit2'), 'index.ts', name),
}
const endings = ['', '.js', '.ts', '.tsx']

/** Follows the `export … from` lists, beginning at the index, to the file that defines the name. */
function definition(library, folder, file, name) {
  const lists = readFileSync(join(folder, file), 'utf8')
    .replace(/\/\/.*/g, '')
    .matchAll(/export \{([^}]*)\} from '(.+?)'/g)
  for (const [, names, source] of lists) {
    for (const each of names.split(',')) {
      const [original, alias = original] = each.trim().split(' as ')
      if (alias !== name) continue
      const path = posix.join(posix.dirname(file), source)
      const ending = endings.find(end => existsSync(join(folder, path + end)))
      return definition(library, folder, path + ending, original)
    }
  }
  if (file.startsWith('index.')) throw new Error(`${join(folder, file)} doesn't name ${name}`)
  return [`${library}/${file.replace(/\.(js|tsx?)$/, '')}`, name]
}

module.exports = ({ types }) => ({
  visitor: {
    'ImportDeclaration|ExportNamedDeclaration'(path) {
      const { source, specifiers, importKind, exportKind } = path.node
      if (!Object.hasOwn(libraries, source?.value)) return
      if ((importKind ?? exportKind) === 'type') return
      if (specifiers.some(({ type }) => /Default|Namespace/.test(type))) return
      const values = specifiers.filter(each => (each.importKind ?? each.exportKind) !== 'type')
      path.replaceWithMultiple(
        values.map(specifier => {
          const isImport = Boolean(specifier.imported)
          const [file, name] = libraries[source.value]((specifier.imported ?? specifier.local).name)
          const defined = types.identifier(name)
          return {
            ...path.node,
            specifiers: [{ ...specifier, [isImport ? 'imported' : 'local']: defined }],
            source: types.stringLiteral(file),
          }
        }),
      )
    },
  },
})
