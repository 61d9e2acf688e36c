// A bundle takes whole modules, and a library's index names all of its own: hundreds of files for the
// few that are in use. This Babel plugin sends each import to the file that defines it.
const { readFileSync } = require('node:fs')
const { dirname, join, posix } = require('node:path')

const folderOf = library => dirname(require.resolve(`${library}/package.json`))

/** For each library, where one of its names comes from. */
const libraries = {
  'date-fns': name => `date-fns/${name}`,
  graphql: name => `graphql/${findDefinition(folderOf('graphql'), 'index.mjs', name)}`,
  rxjs: name => `rxjs/${findDefinition(join(folderOf('rxjs'), 'dist/esm5'), 'index.js', name)}`,
}

function findDefinition(folder, index, name) {
  const lists = readFileSync(join(folder, index), 'utf8')
    .replace(/\/\/.*/g, '')
    .matchAll(/export \{([^}]*)\} from '(.+?)'/g)
  const list = [...lists].find(([, names]) => names.split(/[\s,]+/).includes(name))
  if (!list) throw new Error(`${join(folder, index)} doesn't name ${name}`)
  const file = posix.join(posix.dirname(index), list[2])
  return file.endsWith('/index.mjs') ? findDefinition(folder, file, name) : file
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
          const { name } = specifier.imported ?? specifier.local
          const file = types.stringLiteral(libraries[source.value](name))
          return { ...path.node, specifiers: [specifier], source: file }
        }),
      )
    },
  },
})
