// Measures the app's feeds and its longest story against a bare page with the same texts and pictures.
import { spawn } from 'node:child_process'
import { measure } from '../bench/measure.mjs'
import { findBrowser, prepare, quiet, root, run } from './prepare.mjs'

const [appPort, barePort] = [8095, 8096]
const api = 'http://localhost:4400'
const CARDS = 300

const scenes = [
  { name: 'Feed of 300 cards', path: '/newest', read: readFeed, scrollTo: 120_000 },
  {
    name: 'Classic home of 300 cards',
    path: '/',
    stored: { 'ff-override': '[["reimagine",false]]' },
    read: readClassicHome,
    scrollTo: 40_000,
  },
  {
    name: 'Story of 2,000 blocks',
    path: '/lorvantanews/dua-ribu-blok',
    read: readStory,
    scrollTo: 60_000,
  },
]

async function askApi(query, variables) {
  const reply = await fetch(`${api}/v4/graphql`, {
    method: 'POST',
    body: JSON.stringify({ query, variables }),
  })
  const { data, errors } = await reply.json()
  if (errors) throw new Error(errors[0].message)
  return data
}

async function readFeed() {
  const query = `query($cursor: String) { FindContentFeed(cursor: $cursor, cursorType: BEFORE, size: 50) {
    cursorInfo { nextCursor hasMore }
    edges { object {
      ... on Story { title metaDescription author { name } publisher { name } leadMedia { externalURL } }
      ... on QuickStory { title description author { name } publisher { name } object {
        ... on Media { externalURL }
        ... on Gallery { galleryMedias { media { externalURL } } }
        ... on Video { posterMedia { externalURL } }
      } }
      ... on VideoStory { title author { name } publisher { name } video { posterMedia { externalURL } } }
    } }
  } }`
  const cards = []
  let cursor
  while (cards.length < CARDS) {
    const { FindContentFeed: page } = await askApi(query, { cursor })
    for (const { object } of page.edges) if (object.title) cards.push(toCard(object))
    if (!page.cursorInfo.hasMore) break
    cursor = page.cursorInfo.nextCursor
  }
  return cards
}

async function readClassicHome() {
  const fields = 'title author { name } publisher { name } leadMedia { externalURL }'
  const { headlines, feed } = await askApi(`{
    headlines: FindAllActiveHeadlines(cursor: "1", cursorType: PAGE, size: 1, placement: HOMEPAGE) {
      edges { story { ${fields} } }
    }
    feed: GetPersonalisationFeed(aliasID: "bench", cursor: "1", cursorType: PAGE, size: ${CARDS}) {
      edges { ${fields} }
    }
  }`)
  return [headlines.edges[0].story, ...feed.edges].map(toCard)
}

function toCard({ title, metaDescription, description, publisher, author, ...content }) {
  const { leadMedia, object, video } = content
  const picture =
    leadMedia?.[0] ?? object?.galleryMedias?.[0].media ?? (object ?? video)?.posterMedia ?? object
  return {
    texts: [title, metaDescription ?? description, (publisher ?? author)?.name].filter(Boolean),
    picture: picture?.externalURL && atAppsSize(picture.externalURL),
  }
}

/** The app has its pictures cut to the width of its cards. */
const atAppsSize = address =>
  address.replace('/upload/', '/upload/c_fill,q_auto:best,w_640,ar_1:1/')

async function readStory() {
  const query = `{ FindStoryBySlug(slug: "dua-ribu-blok") { contentPublish { document } } }`
  const { FindStoryBySlug: story } = await askApi(query)
  const { document } = JSON.parse(story.contentPublish.document)
  const textOf = node =>
    (node.leaves ?? []).map(leaf => leaf.text).join('') + (node.nodes ?? []).map(textOf).join('')
  return document.nodes.map(node => ({ texts: [textOf(node)] }))
}

function printTable(name, app, bare) {
  console.log(`\n${name}`)
  console.table(
    Object.fromEntries(
      Object.keys(app).map(key => [
        key,
        {
          app: app[key],
          bare: bare[key],
          ratio: bare[key] ? Math.round((app[key] / bare[key]) * 100) / 100 : '',
        },
      ]),
    ),
  )
}

await prepare()
const executablePath = await findBrowser()
if (!executablePath) process.exit(1)
if (!process.argv.includes('--no-build')) {
  const build = (folder, page) =>
    run('npx', ['expo', 'export', '-p', 'web', '--output-dir', folder], {
      env: { ...quiet, CI: '1', ...(page && { PAGE: page }) },
    })
  if (!(await build('dist/app')) || !(await build('dist/bare', 'bare'))) process.exit(1)
}

const servers = [
  ['sandbox/server.mjs'],
  ['scripts/serve.mjs', 'dist/app', appPort],
  ['scripts/serve.mjs', 'dist/bare', barePort],
].map(args => spawn('node', args, { cwd: root, stdio: 'ignore' }))
try {
  const { openBrowser } = await import('../bench/browser.mjs')
  const browser = await openBrowser(executablePath)
  await new Promise(resolve => setTimeout(resolve, 1500))
  for (const { name, path, stored, read, scrollTo } of scenes) {
    const cards = await read()
    const pages = [
      { url: `http://localhost:${appPort}${path}`, stored },
      { url: `http://localhost:${barePort}`, cards },
    ]
    const firstText = cards[0].texts[0]
    printTable(name, ...(await measure(browser, pages, { firstText, scrollTo })))
  }
  await browser.close()
} finally {
  for (const server of servers) server.kill()
}
