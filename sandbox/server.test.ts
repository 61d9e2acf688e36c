/** @jest-environment node */
import { type ChildProcess, spawn } from 'node:child_process'
import { createHash } from 'node:crypto'
import { readFileSync } from 'node:fs'
import { request } from 'node:http'
import {
  buildSchema,
  type DocumentNode,
  type GraphQLOutputType,
  getNamedType,
  isAbstractType,
  isCompositeType,
  isEnumType,
  isNonNullType,
  isObjectType,
  print,
} from 'graphql'
import type { Mutation, Query } from '@/core/data/schemaTypes'
import type { Draft } from '@/core/data/types'
import { convertSlate44To58 } from '@/document/convertSlate44To58'
import { addLiveBlogIDs } from '@/features/writing/editor/addLiveBlogIDs'
import { getDraftUpdate } from '@/features/writing/editor/rules/draftInputs'
import { draftInitialState, draftReducer } from '@/features/writing/editor/stores/draftReducer'
import CreateDraftFromStoryIDMutation from '@/features/writing/operations/CreateDraftFromStoryIDMutation'
import PublishDraftToStoryMutation from '@/features/writing/operations/PublishDraftToStoryMutation'
import UpdateDraftStoryMutation from '@/features/writing/operations/UpdateDraftStoryMutation'

// Another copy of the project may run its tests at the same time.
const port = 20_000 + (process.pid % 10_000)
let server: ChildProcess

// The tests wait for the line that the server prints once it listens, since earlier requests would
// be refused. Output on stderr before that line fails the setup with its text. Later output has no
// effect, because the promise is already settled.
beforeAll(
  () =>
    new Promise<void>((resolve, reject) => {
      // `PORT` hands the server the same port that `sendRequest` uses, between 20000 and 29999.
      server = spawn('node', ['sandbox/server.mjs'], { env: { ...process.env, PORT: `${port}` } })
      server.stdout?.on('data', text => String(text).includes('sandbox on') && resolve())
      server.stderr?.on('data', text => reject(new Error(String(text))))
    }),
)
afterAll(() => server.kill())

/**
 * `data` is typed with all fields of both root types, but at run time it contains just the fields
 * that a query selected.
 */
interface GraphqlResult {
  data: Query & Mutation
  errors?: { message: string; extensions?: Record<string, string> }[]
}

interface RequestOptions {
  body?: unknown
  headers?: Record<string, string>
  method?: string
}

/** The `body` of the result is the parsed JSON, or the text if the response isn't JSON. */
function sendRequest<Body = GraphqlResult>(
  path: string,
  { body, headers, method }: RequestOptions = {},
) {
  // The body also decides the default method: with one the request is a POST, without one a GET.
  // This is why commands such as `/control/expire` need no `method`.
  const sentBody = body === undefined ? undefined : JSON.stringify(body)
  return new Promise<{ status?: number; body: Body; type?: string }>((resolve, reject) => {
    const sent = request(
      { port, path, method: method ?? (sentBody ? 'POST' : 'GET'), headers },
      response => {
        const chunks: Buffer[] = []
        response.on('data', chunk => chunks.push(chunk))
        response.on('end', () => {
          // The chunks are joined before decoding, because a character of several bytes can be
          // split between two of them.
          const text = Buffer.concat(chunks).toString()
          const type = response.headers['content-type']
          const read = type?.includes('json') ? JSON.parse(text) : text
          resolve({ status: response.statusCode, body: read, type })
        })
      },
    )
    sent.on('error', reject)
    sent.end(sentBody)
  })
}

/**
 * GraphQL errors don't reject here. They are in `errors` of the result, so each test must look at
 * them itself.
 */
const run = async (query: string, variables = {}, headers = {}) =>
  (await sendRequest('/v4/graphql', { body: { query, variables }, headers })).body

/**
 * Sends no `x-sandbox` header, yet the token also works in requests that name a sandbox: it
 * contains the user's id and its time, and the world that receives it checks these against its own
 * users and limits.
 */
async function logIn(email = 'sari@lorvanta.example') {
  const body = { app: 10001, email, password: 'Rahasia123' }
  const { body: session } = await sendRequest<{ access_token: string }>('/auth/user/login', {
    body,
  })
  return { authorization: `Bearer ${session.access_token}` }
}

const schema = buildSchema(readFileSync('src/core/data/schema.graphql', 'utf8'))

/**
 * Selects all fields of a type, three records deep. Without the aliases a query would be invalid if two members of a
 * union have a field with the same name but different types.
 */
function selection(type: GraphQLOutputType, depth = 0): string {
  // Removes list and non-null wrappers, so `[Story!]!` is treated like `Story`.
  const named = getNamedType(type)
  // A union or interface gets one fragment for each possible type. `depth` stays the same, so this
  // step doesn't use up a level.
  if (isAbstractType(named)) {
    const members = schema.getPossibleTypes(named)
    const parts = members.map(member => `... on ${member.name} ${selection(member, depth)}`)
    return `{ __typename ${parts.join(' ')} }`
  }
  // Scalars and enums take no selection, so their field is written without braces.
  if (!isObjectType(named)) return ''
  // Fields with a required argument are left out, as there is no value to give them. From depth 3
  // on only fields without a selection of their own remain, which also ends the recursion where
  // types refer to each other. The alias joins type and field: `id` of `Story` is returned as
  // `Story_id`.
  const fields = Object.values(named.getFields())
    .filter(field => !field.args.some(arg => isNonNullType(arg.type)))
    .filter(field => depth < 3 || !isCompositeType(getNamedType(field.type)))
    .map(({ name, type: own }) => `${named.name}_${name}: ${name} ${selection(own, depth + 1)}`)
  return `{ __typename ${fields.join(' ')} }`
}

// The tests send their requests one after another, and the first one sends at least one for each
// query field of the schema.
jest.setTimeout(30_000)

test('every field of the content API can be queried', async () => {
  const headers = await logIn('ratna@lorvanta.example')
  await sendRequest('/control/uncertain')
  // Fetches ids and slugs of existing records, because the lookups further down need values that
  // lead to a record. These names can't be written down like `snap-1`, so they are read from the
  // lists first.
  const { data } = await run(
    `{ FindCurrentUser { id } FindAllCollections(cursorType: PAGE, size: 1, type: ALL) { edges { slug } }
      FindAllVideoStories(cursorType: PAGE, size: 1) { edges { id video { id } } }
      FindContentFeed(cursorType: PAGE, size: 1, filters: { storyTypes: [QUICK_STORY] }) { edges { object { ... on QuickStory { id slug } } } }
      GetGlobalFeed(cursor: "1", cursorType: PAGE, size: 60) { edges { id slug statistic { commentCount } } }
      FindAllCurrentUserDraftStoriesV2(cursorType: PAGE, size: 1) { edges { id slug } }
      FindLatestDailyDigest { id } }`,
    {},
    headers,
  )
  const stories = data.GetGlobalFeed?.edges ?? []
  // Chooses a story that has comments, because a comment of it is looked up below.
  const discussed = stories.find(story => (story.statistic?.commentCount ?? 0) > 3)
  const quick = data.FindContentFeed?.edges[0].object as { id: string; slug: string }
  const video = data.FindAllVideoStories?.edges[0]
  const draft = data.FindAllCurrentUserDraftStoriesV2?.edges[0]
  const collection = data.FindAllCollections?.edges[0].slug
  // Relies on comment ids that consist of the story's id and a number: story `s7` gives `s7-1`.
  const comment = `${discussed?.id}-1`
  // Variables for lookups that need one particular record, by the name of the query field. They
  // are spread after the common ones and so replace them: `FindProfileBySlug` gets `lorvantanews`
  // and not the slug of a story.
  const byField: Record<string, object> = {
    FindProfileBySlug: { slug: 'lorvantanews' },
    FindTopicBySlug: { slug: 'piala-nusantara' },
    FindChannelBySlug: { slug: 'news' },
    FindCollectionBySlug: { slug: collection },
    FindQuickStoryBySlug: { slug: quick.slug },
    FindQuickStoryByID: { id: quick.id },
    FindAudioStoryByID: { id: 'aud-2' },
    FindVideoByID: { id: video?.video?.id },
    FindVideoStoryByID: { id: video?.id },
    FindSnapByID: { id: 'snap-1' },
    FindAllSnapItemsBySnapID: { snapID: 'snap-1' },
    FindDailyDigestByID: { id: data.FindLatestDailyDigest?.id },
    FindAllCommentsByHighlightedIDAndStorySlug: { highlightedID: comment },
    FindCommentByID: { commentID: comment },
    FindFormByID: { id: 'form-lomba-foto' },
    FindChannelWidgetByID: { id: 'tempat-polling-beranda' },
    FindCTACardByID: { id: 'cta-kelas-menulis' },
    FindCampaignByID: { id: 'kampanye-1' },
    FindDraftByID: { id: draft?.id },
    FindDraftBySlug: { slug: draft?.slug },
    FindPinnedCollection: { category: 'RUNNING_NEWS' },
    IsPublisherUserInvitationValidByID: { id: `undangan-writer-${data.FindCurrentUser?.id}` },
    FindUserTermsAndConditionsAgreementByID: { id: `agreement-${data.FindCurrentUser?.id}` },
  }
  // Values by argument name, for all query fields that need them. `cursor` and `cursorType` belong
  // together: `BEFORE` with the current time asks for records older than now.
  const common: Record<string, unknown> = {
    slug: stories[0].slug,
    storyID: stories[0].id,
    objectID: stories[0].id,
    objects: [{ objectID: stories[0].id, objectType: 'STORY' }],
    channelSlug: 'news',
    collectionSlug: collection,
    size: 3,
    page: 1,
    cursor: new Date().toISOString(),
    cursorType: 'BEFORE',
    filter: { latitude: '-7.7', longitude: '110.3', province: '' },
    cursorOption: { cursorType: 'PAGE', size: 2 },
    topicIDs: [],
  }
  // Queries whose result is rightly empty until a mutation or a command of the sandbox has changed the data.
  const empty = [
    'FindPinCommentByStoryID',
    'FindCurrentUserReactionOnObject',
    'FindPollingSectionWidgetByChannelID',
    'FindActiveCTACard',
    'FindCurrentUserCampaignScore',
    'CheckStoryDraftByID',
    'FindLatestStoryPublicationSubmissionByDraftStoryID',
  ]
  const failures: string[] = []
  for (const field of Object.values(schema.getQueryType()?.getFields() ?? {})) {
    // `cursor` is also sent where it is optional, so that it accompanies the `cursorType` from the
    // common values.
    const required = field.args.filter(({ name, type }) => isNonNullType(type) || name === 'cursor')
    // An argument takes the common value of its name, else the first value of its enum, else a
    // word. `??` keeps an empty list such as `topicIDs` as a real value.
    const variables = required.map(({ name, type }) => {
      const named = getNamedType(type)
      return [name, common[name] ?? (isEnumType(named) ? named.getValues()[0].name : 'kota')]
    })
    // Prints the types as the schema has them, for example `$size: Int!`. Without arguments both
    // strings are empty and the query below gets no parentheses, since GraphQL doesn't allow an
    // empty pair.
    const declared = required.map(arg => `$${arg.name}: ${arg.type}`).join(', ')
    const passed = required.map(arg => `${arg.name}: $${arg.name}`).join(', ')
    const { errors } = await run(
      `query${declared && `(${declared})`} { ${field.name}${passed && `(${passed})`} ${selection(field.type)} }`,
      { ...Object.fromEntries(variables), ...byField[field.name] },
      headers,
    )
    // Excuses only `NotFound`, and only for the fields listed above. Another error code in one of
    // them still counts as a failure.
    const isEmpty = errors?.[0].extensions?.code === 'NotFound' && empty.includes(field.name)
    if (errors && !isEmpty) failures.push(`${field.name}: ${errors[0].message}`)
  }
  // The failures are collected first, so that one run names all broken fields and not just the
  // first.
  expect(failures).toEqual([])
})

test.each([
  ['PAGE', 'filters: { storyTypes: [STORY] }, size: 90'],
  ['BEFORE', 'filters: { storyTypes: [STORY, QUICK_STORY, VIDEO_STORY] }, size: 90'],
])('a feed paged by %s has every record once, and an end', async (cursorType, options) => {
  const seen: string[] = []
  let cursor: string | null = null
  let total = 0
  // The limit ends the loop even if `hasMore` never becomes false. Twenty pages of 90 have room
  // for 1800 records, so a longer feed would fail the comparison with `total`.
  for (let page = 0; page < 20; page++) {
    const { data }: GraphqlResult = await run(
      `query ($cursor: String) { FindContentFeed(cursor: $cursor, cursorType: ${cursorType}, ${options}) { edges { objectID } cursorInfo { nextCursor hasMore count } } }`,
      { cursor },
    )
    const feed = data.FindContentFeed
    // Keeps the first count that isn't zero. Counts of later pages don't replace it.
    total ||= feed?.cursorInfo.count ?? 0
    seen.push(...(feed?.edges ?? []).map(({ objectID }) => objectID))
    if (!feed?.cursorInfo.hasMore) break
    cursor = feed.cursorInfo.nextCursor
  }
  // The length finds missing records, the set finds repeated ones: with 3 records, `a b b` has the
  // right length but a set of 2.
  expect(seen.length).toBe(total)
  expect(new Set(seen).size).toBe(total)
  // Keeps the test from passing with an empty feed, and makes it turn pages: more than 400 records
  // at 90 each need at least five.
  expect(total).toBeGreaterThan(400)
})

test('a search with pages of different sizes misses no result', async () => {
  const search = async (size: number, cursor: string | null) => {
    const { data } = await run(
      `query ($cursor: String) { SearchAllContents(query: "harga", size: ${size}, cursor: $cursor, cursorType: PAGE, filter: { type: STORY }) { edges { object { ... on Story { id } } } cursorInfo { nextCursor } } }`,
      { cursor },
    )
    return data.SearchAllContents ?? { edges: [], cursorInfo: { nextCursor: null } }
  }
  // Reads 3 and then 5 results, which must equal the first 8 in the same order. If the cursor were
  // just a page number, page 2 of size 5 would begin at result 6, and results 4 and 5 would be
  // lost.
  const first = await search(3, '1')
  const second = await search(5, first.cursorInfo.nextCursor)
  expect(second.edges).toHaveLength(5)
  expect([...first.edges, ...second.edges]).toEqual((await search(8, '1')).edges)
})

test('a persisted query is sent with its text once, then by its digest', async () => {
  // A sandbox of its own, so that no other test has already sent this query.
  const headers = { 'x-sandbox': 'digest' }
  const query = 'query channels { FindAllChannels { slug } }'
  // The digest covers the exact text, so even a changed space would make it a different query.
  const sha256Hash = createHash('sha256').update(query).digest('hex')
  const extensions = { persistedQuery: { version: 1, sha256Hash } }
  // Without a body this is a GET request, so the digest travels as JSON in the address and must be
  // encoded.
  const path = `/graphql?operationName=channels&extensions=${encodeURIComponent(JSON.stringify(extensions))}`
  // The order is the point of the test: the digest alone is refused, then the text is sent along
  // with it, and then the same address returns data.
  const unknown = await sendRequest(path, { headers })
  expect(unknown.body.errors?.[0].message).toBe('PersistedQueryNotFound')
  await sendRequest('/graphql', { headers, body: { operationName: 'channels', query, extensions } })
  expect((await sendRequest(path, { headers })).body.data.FindAllChannels).toHaveLength(10)
})

test('mutations of a reader change the results of later queries', async () => {
  const headers = { ...(await logIn()), 'x-sandbox': 'reader' }
  const story = await run('{ FindStoryBySlug(slug: "ada-polling") { id } }', {}, headers)
  const id = story.data.FindStoryBySlug?.id
  // Called before and after the mutations, so that the counts can be compared without knowing what
  // the story starts with.
  const state = async () => {
    const { data } = await run(
      `query ($id: ID!) {
        IsCurrentUserLikeObjectIDAndObjectType(objectID: $id, objectType: STORY)
        IsUserFollowingObjectIDAndObjectType(objectID: "5103", objectType: USER)
        HasCurrentUserVotedPolling(pollingID: "pol-khusus")
        ObtainStoryStatistics(storyID: $id) { likeCount commentCount reactionCount { total } }
      }`,
      { id },
      headers,
    )
    const { likeCount, commentCount, reactionCount } = data.ObtainStoryStatistics ?? {}
    return {
      flags: [
        data.IsCurrentUserLikeObjectIDAndObjectType,
        data.IsUserFollowingObjectIDAndObjectType,
        data.HasCurrentUserVotedPolling,
      ],
      counts: [likeCount ?? 0, commentCount ?? 0, reactionCount?.total ?? 0],
    }
  }
  // One request with all mutations. The like, the comment and the reaction each raise one count,
  // while the like, the follow and the vote each turn one flag to true.
  const respond = `mutation ($id: ID!) {
    CreateLike(like: { objectID: $id, objectType: STORY }) { id }
    Follow(follow: { objectID: "5103", objectType: USER }) { id }
    CreateReaction(userReaction: { objectID: $id, objectType: STORY, reactionType: LIKE }) { id }
    CreateComment(comment: { storyID: $id, document: { document: "{}", type: SLATEJS } }) { id }
    VotePolling(vote: { pollingID: "pol-khusus", votes: [{ questionID: "pol-khusus-t1", choiceID: "pol-khusus-t1-p1" }] }) { id }
  }`
  const before = await state()
  expect((await run(respond, { id }, headers)).errors).toBeUndefined()
  const after = await state()
  expect(before.flags).toEqual([false, false, false])
  expect(after.flags).toEqual([true, true, true])
  // Each count rises by exactly one, for example from `[4, 2, 7]` to `[5, 3, 8]`.
  expect(after.counts).toEqual(before.counts.map(count => count + 1))

  // The same request again must be refused as a duplicate. The three messages may come in any
  // order and among others.
  const again = await run(respond, { id }, headers)
  expect(again.errors?.map(({ message }) => message)).toEqual(
    expect.arrayContaining([
      'rpc error: code = Internal desc = data exist',
      'rpc error: code = Internal desc = pq: duplicate key value',
      'Internal: user already voted',
    ]),
  )
})

test.each([
  ...['semua-jenis-isi', 'ada-resep-dan-formulir', 'sampul-galeri', 'sampul-video-sendiri'],
  ...[
    'gambar-mengganggu',
    'tampilan-bersih',
    'hanya-aplikasi',
    'sponsor-kustom',
    'pilihan-redaksi',
  ],
  ...['khusus-dewasa', 'komentar-ditutup', 'tulisan-berbayar', 'tanpa-gambar', 'dua-ribu-blok'],
])('the story "%s" is the same after a revision that changed nothing', async slug => {
  const headers = { ...(await logIn('ratna@lorvanta.example')), 'x-sandbox': 'revision' }
  await sendRequest('/control/uncertain', { headers })
  // Checks for errors at each step, so that a failure points to the request that caused it and not
  // to the comparison at the end.
  const send = async (query: string, variables = {}) => {
    const { data, errors } = await run(query, variables, headers)
    expect(errors).toBeUndefined()
    return data
  }
  const type = schema.getType('Story') as GraphQLOutputType
  const find = async () => {
    const data = await send(`{ FindStoryBySlug(slug: "${slug}") ${selection(type)} }`)
    // The names come from the aliases of `selection`. The document is taken out of the story and
    // compared in its converted form, so that a different notation of the same content isn't seen
    // as a change.
    const { Story_contentPublish: content, ...story } = data.FindStoryBySlug as unknown as {
      Story_id: string
      Story_updatedAt: string
      Story_internalTags: string[]
      Story_contentPublish: { Document_document: string }
    }
    return { ...story, text: convertSlate44To58(JSON.parse(content.Document_document)) }
  }
  const before = await find()
  // The app's operations are parsed documents, and `print` turns them back into the text that
  // `run` sends.
  const create = print(CreateDraftFromStoryIDMutation.mutation)
  const created = (await send(create, { storyID: before.Story_id })).CreateDraftFromStoryID as Draft
  // Has only the `query` method, with requests going to the sandbox. The cast below hides this
  // from the type check, so `addLiveBlogIDs` can't use any other method of a client here.
  const client = {
    query: async ({ query, variables }: { query: DocumentNode; variables: object }) => ({
      data: await send(print(query), variables),
    }),
  }
  const draft = { ...created, storyAddOns: await addLiveBlogIDs(client as never, created) }
  const value = convertSlate44To58(JSON.parse(draft.document?.document ?? '')) as never
  const opened = { type: 'set_default_draft_state', draft, value } as const
  // The input comes from the app's own reducer and `getDraftUpdate`, as if the draft had been
  // opened and not edited. A field that either of them loses shows up as a difference in the
  // published story.
  const input = { draft: getDraftUpdate(draftReducer(draftInitialState, opened), draft) }
  // Saves the draft first and then publishes it with the same input.
  await send(print(UpdateDraftStoryMutation.mutation), input)
  await send(print(PublishDraftToStoryMutation.mutation), input)
  const after = await find()
  // Shows that the story was really published. Without this check, a publication that did nothing
  // would pass as "the same".
  expect(after.Story_updatedAt).not.toBe(before.Story_updatedAt)
  // Three fields may differ: the internal tags may grow but must keep the earlier ones, and the
  // update time and reading time can have any value of their type.
  expect(after).toEqual({
    ...before,
    Story_internalTags: expect.arrayContaining(before.Story_internalTags),
    Story_updatedAt: expect.any(String),
    Story_readTimeInMinutes: expect.any(Number),
  })
})

test('an invalid, an expired and a refreshed session get the errors that the app expects', async () => {
  // Expiring and forgetting affect all tokens of a world, so this test must not share one with
  // tests that are logged in.
  const world = { 'x-sandbox': 'session' }
  const whoAmI = (headers = {}) => run('{ FindCurrentUser { id } }', {}, { ...world, ...headers })
  const guest = await whoAmI()
  expect(guest.data.FindCurrentUser).toBeNull()
  expect(guest.errors?.[0].extensions?.code).toBe('Unauthenticated')

  const body = { email: 'sari@lorvanta.example', password: 'Rahasia123' }
  const session = await sendRequest<{ access_token: string; refresh_token: string }>(
    '/auth/user/login',
    {
      body,
    },
  )
  const bearer = { authorization: `Bearer ${session.body.access_token}` }
  expect((await whoAmI(bearer)).data.FindCurrentUser?.id).toBe('9001')

  // Only the access token stops working. `readToken` compares with `forgottenUntil` alone, so the
  // refresh token made at the same time can still be read.
  await sendRequest('/control/expire', { headers: world })
  expect((await whoAmI(bearer)).errors?.[0].extensions?.token_status).toBe('expired')
  const renewed = await sendRequest<{ access_token: string }>('/auth/refresh_token', {
    headers: world,
    body: { refresh_token: session.body.refresh_token, app: 10001 },
  })
  // `openSession` dates a new token after `expiredUntil`, so this one is valid even if it was made
  // in the same millisecond as the command.
  const fresh = { authorization: `Bearer ${renewed.body.access_token}` }
  expect((await whoAmI(fresh)).data.FindCurrentUser?.id).toBe('9001')

  // Now the token can't be read at all, so the status is `notfound` and not `expired`, and the app
  // can tell the two cases apart.
  await sendRequest('/control/forget', { headers: world })
  expect((await whoAmI(fresh)).errors?.[0].extensions?.token_status).toBe('notfound')
})

test('control/fail lets the named operation fail, as often as `times` says', async () => {
  const headers = { 'x-sandbox': 'faults' }
  // Two operations in one request, of which the faults name only `b`. This shows which faults hit
  // the whole response and which just one entry.
  const batch = ['a', 'b'].map(operationName => ({
    operationName,
    query: `query ${operationName} { FindAllChannels { id } }`,
  }))
  // With `times=1` a fault is used up by one request, so each call is followed by exactly one
  // `send`. A second `send` in between would get a healthy response.
  const fail = (options: string) =>
    sendRequest(`/control/fail?operation=b&times=1&${options}`, { headers })
  const send = () => sendRequest<GraphqlResult[]>('/v4/graphql', { headers, body: batch })

  await fail('with=503')
  expect((await send()).status).toBe(503)
  await fail('with=html')
  expect((await send()).type).toContain('text/html')
  // The response is valid but has one entry for two operations.
  await fail('with=short')
  expect((await send()).body).toHaveLength(1)
  // The entries have the order of the batch, so `a` comes first and must be unharmed, while `b`
  // has the given code and message.
  await fail('with=error&code=NotFound&message=NotFound:%20collection%20not%20found')
  const [healthy, refused] = (await send()).body
  expect(healthy.errors).toBeUndefined()
  expect(refused.errors?.[0]).toMatchObject({
    message: 'NotFound: collection not found',
    extensions: { code: 'NotFound' },
  })
  await fail('with=drop')
  // The connection ends without a response, so the promise of `sendRequest` rejects instead of
  // giving a status.
  await expect(send()).rejects.toThrow()
  // No fault was ordered before this request, so it proves that the last one is used up and that
  // both operations work again.
  expect((await send()).body.map(({ errors }) => errors)).toEqual([undefined, undefined])
})

test('stories from control/publish can be opened, however many there are', async () => {
  const headers = { 'x-sandbox': 'published' }
  let slug = ''
  // Each round replaces the slug, so the story opened below is the seventh one published in this
  // sandbox.
  for (let count = 0; count < 7; count++)
    slug = (await sendRequest<{ slug: string }>('/control/publish', { headers })).body.slug
  const query = `{ FindStoryBySlug(slug: "${slug}") { contentPublish { document } } }`
  expect((await run(query, {}, headers)).errors).toBeUndefined()
})

test('a picture has the width and ratio from its address', async () => {
  const size = (path: string) =>
    new Promise<number[]>((resolve, reject) => {
      // Doesn't use `sendRequest`, because that decodes the response as text and would damage the
      // bytes of a picture.
      request({ port, path }, response =>
        response.once('data', (bytes: Buffer) => {
          // Reads width and height from the places where a PNG has them, although the address ends
          // in `.webp`. The first chunk is enough, so the rest is cancelled.
          resolve([bytes.readUInt32BE(16), bytes.readUInt32BE(20)])
          response.destroy()
        }),
      )
        .on('error', reject)
        .end()
    })
  expect(
    await size('/image/upload/fl_lossy,c_fill,q_auto:good,w_120,ar_1:1/v1/kota-a.webp'),
  ).toEqual([120, 120])
  // The height follows from width and ratio: 160 × 9 / 16 = 90.
  expect(
    await size('/image/upload/fl_lossy,c_fill,e_blur:15,q_auto:low,w_160,ar_16:9/v1/laut-a.webp'),
  ).toEqual([160, 90])
})
