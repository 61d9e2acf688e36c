import { addLiveBlogIDs } from './addLiveBlogIDs'

const liveBlog = { addOnType: 'LIVE_BLOG', object: { __typename: 'LiveBlog' } }
const poll = { addOnType: 'POLLING', object: { __typename: 'Polling', id: 'p1' } }
const addIDs = (storyAddOns: object[], query: () => Promise<unknown>) =>
  addLiveBlogIDs({ query } as never, { slug: 'a', storyAddOns } as never)

test('the id of a live blog is fetched only for a draft that has a live blog', async () => {
  const object = { __typename: 'LiveBlog', id: 'l1' }
  const query = jest.fn(async () => ({
    data: { FindDraftBySlug: { storyAddOns: [{ object: poll.object }, { object }] } },
  }))
  expect(await addIDs([poll], query)).toEqual([poll])
  expect(query).not.toHaveBeenCalled()
  expect(await addIDs([poll, liveBlog], query)).toEqual([poll, { ...liveBlog, object }])
})

test('a draft opens without its live blog’s id if the server doesn’t know the field `id`, but not after a temporary failure', async () => {
  const unknownField = {
    graphQLErrors: [{ message: 'Cannot query field "id" on type "LiveBlog".' }],
  }
  expect(await addIDs([liveBlog], () => Promise.reject(unknownField))).toEqual([liveBlog])
  const failures = [
    new Error('offline'),
    { graphQLErrors: [{ path: ['FindDraftBySlug'] }] },
    { graphQLErrors: [{ extensions: { code: 'Unauthenticated' } }] },
  ]
  for (const failure of failures) {
    await expect(addIDs([liveBlog], () => Promise.reject(failure))).rejects.toBe(failure)
  }
})
