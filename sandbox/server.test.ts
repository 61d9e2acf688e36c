/** @jest-environment node */
import { type ChildProcess, spawn } from 'node:child_process'
import { createHash } from 'node:crypto'
import { readFileSync } from 'node:fs'
import { request } from 'node:http'
import {
  buildSchema,
  type GraphQLField,
  getNamedType,
  isAbstractType,
  isCompositeType,
  isNonNullType,
  isObjectType,
} from 'graphql'

const port = 4490 + (Number(process.env.JEST_WORKER_ID) || 0)
let server: ChildProcess

beforeAll(
  () =>
    new Promise<void>((resolve, reject) => {
      server = spawn('node', ['sandbox/server.mjs'], {
        env: { ...process.env, PORT: String(port) },
      })
      server.stdout?.on('data', text => String(text).includes('sandbox on') && resolve())
      server.stderr?.on('data', text => reject(new Error(String(text))))
    }),
)
afterAll(() => server.kill())

interface Reply {
  status: number
  body: any
}

function ask(path: string, { body, headers = {} }: { body?: unknown; headers?: object } = {}) {
  return new Promise<Reply>((resolve, reject) => {
    const sent = request(
      { port, path, method: body === undefined ? 'GET' : 'POST', headers: { ...headers } },
      answer => {
        const chunks: Buffer[] = []
        answer.on('data', chunk => chunks.push(chunk))
        answer.on('end', () => {
          const text = Buffer.concat(chunks).toString()
          const isJson = answer.headers['content-type']?.includes('json')
          resolve({ status: answer.statusCode ?? 0, body: isJson ? JSON.parse(text) : text })
        })
      },
    )
    sent.on('error', reject)
    sent.end(body === undefined ? undefined : JSON.stringify(body))
  })
}

async function run(query: string, variables: object = {}, headers: object = {}) {
  const { body } = await ask('/v4/graphql', { body: { query, variables }, headers })
  return body
}

async function logIn(email = 'sari@lorvanta.example') {
  const { body } = await ask('/auth/user/login', {
    body: { app: 10001, email, password: 'Rahasia123' },
  })
  return { authorization: `Bearer ${body.access_token}` }
}

const schema = buildSchema(readFileSync('src/core/data/schema.graphql', 'utf8'))

/** Selects whatever a type offers, three records deep; aliases keep union members apart. */
function selection(type: GraphQLField<unknown, unknown>['type'], depth = 0): string {
  const named = getNamedType(type)
  if (isAbstractType(named)) {
    const members = schema.getPossibleTypes(named)
    return `{ __typename ${members.map(member => `... on ${member.name} ${selection(member, depth)}`).join(' ')} }`
  }
  if (!isObjectType(named)) return ''
  const fields = Object.values(named.getFields()).filter(
    field =>
      !field.args.some(arg => isNonNullType(arg.type)) &&
      (depth < 3 || !isCompositeType(getNamedType(field.type))),
  )
  return `{ __typename ${fields.map(field => `${named.name}_${field.name}: ${field.name} ${selection(field.type, depth + 1)}`).join(' ')} }`
}

test('every field of the content API can be asked', async () => {
  const headers = await logIn('ratna@lorvanta.example')
  const { data } = await run(
    `{ FindCurrentUser { id } FindAllCollections(cursorType: PAGE, size: 1, type: ALL) { edges { slug } }
      FindAllChannels { id slug } FindAllVideoStories(cursorType: PAGE, size: 1) { edges { id video { id } } }
      FindContentFeed(cursorType: PAGE, size: 1, filters: { storyTypes: [QUICK_STORY] }) { edges { object { ... on QuickStory { id slug } } } }
      GetGlobalFeed(cursor: "", cursorType: BEFORE, size: 60) { edges { id slug statistic { commentCount } } }
      FindAllCurrentUserDraftStoriesV2(cursorType: PAGE, size: 1) { edges { id slug } }
      FindLatestDailyDigest { id } }`,
    {},
    headers,
  )
  const stories = data.GetGlobalFeed.edges
  const discussed = stories.find(
    (story: { statistic: { commentCount: number } }) => story.statistic.commentCount > 3,
  )
  const quick = data.FindContentFeed.edges[0].object
  const video = data.FindAllVideoStories.edges[0]
  const draft = data.FindAllCurrentUserDraftStoriesV2.edges[0]
  const comment = `${discussed.id}-1`
  const byField: Record<string, object> = {
    FindProfileBySlug: { slug: 'lorvantanews' },
    FindTopicBySlug: { slug: 'piala-nusantara' },
    FindChannelBySlug: { slug: 'news' },
    FindCollectionBySlug: { slug: data.FindAllCollections.edges[0].slug },
    FindQuickStoryBySlug: { slug: quick.slug },
    FindQuickStoryByID: { id: quick.id },
    FindAudioStoryByID: { id: 'aud-2' },
    FindVideoByID: { id: video.video.id },
    FindVideoStoryByID: { id: video.id },
    FindSnapByID: { id: 'snap-1' },
    FindAllSnapItemsBySnapID: { snapID: 'snap-1' },
    FindDailyDigestByID: { id: data.FindLatestDailyDigest.id },
    FindAllCommentsByHighlightedIDAndStorySlug: {
      highlightedID: comment,
      storySlug: discussed.slug,
    },
    FindCommentByID: { commentID: comment },
    FindFormByID: { id: 'form-lomba-foto' },
    FindChannelWidgetByID: { id: 'tempat-polling-beranda' },
    FindCTACardByID: { id: 'cta-kelas-menulis' },
    FindCampaignByID: { id: 'kampanye-1' },
    FindDraftByID: { id: draft.id },
    FindDraftBySlug: { slug: draft.slug },
    FindPinnedCollection: { category: 'RUNNING_NEWS' },
    FindUserTermsAndConditionsAgreementByID: { id: `agreement-${data.FindCurrentUser.id}` },
  }
  const common: Record<string, unknown> = {
    slug: stories[0].slug,
    storyID: stories[0].id,
    objectID: stories[0].id,
    objects: [{ objectID: stories[0].id, objectType: 'STORY' }],
    id: data.FindAllChannels[0].id,
    channelID: data.FindAllChannels[0].id,
    channelSlug: 'news',
    collectionSlug: data.FindAllCollections.edges[0].slug,
    size: 3,
    page: 1,
    query: 'kota',
    cursor: '1',
    filter: { latitude: '-7.7', longitude: '110.3', province: '' },
    cursorOption: { cursorType: 'PAGE', size: 2 },
    topicIDs: [],
    location: 'jakarta',
  }
  const failures: string[] = []
  for (const field of Object.values(schema.getQueryType()!.getFields())) {
    const required = field.args.filter(arg => isNonNullType(arg.type))
    const variables = Object.fromEntries(
      required.map(arg => {
        const type = getNamedType(arg.type)
        const first = 'getValues' in type ? type.getValues()[0].name : 'x'
        return [arg.name, common[arg.name] ?? first]
      }),
    )
    const declared = required.map(arg => `$${arg.name}: ${arg.type}`).join(', ')
    const passed = required.map(arg => `${arg.name}: $${arg.name}`).join(', ')
    const answer = await run(
      `query${declared && `(${declared})`} { ${field.name}${passed && `(${passed})`} ${selection(field.type)} }`,
      { ...variables, ...byField[field.name] },
      headers,
    )
    if (answer.errors) failures.push(`${field.name}: ${answer.errors[0].message}`)
  }
  expect(failures).toEqual([])
})
