import { findLiveBlogs } from './findLiveBlogs'

const liveBlog = { addOnType: 'LIVE_BLOG', object: { __typename: 'LiveBlog' } }
const poll = { addOnType: 'POLLING', object: { __typename: 'Polling', id: 'p1' } }
const find = (storyAddOns: object[], query: () => Promise<unknown>) =>
  findLiveBlogs({ query } as never, { slug: 'a', storyAddOns } as never)

test('the id of a live blog is fetched only for a draft that has one', async () => {
  const object = { __typename: 'LiveBlog', id: 'l1' }
  const query = jest.fn(async () => ({
    data: { FindDraftBySlug: { storyAddOns: [{ object: poll.object }, { object }] } },
  }))
  expect(await find([poll], query)).toEqual([poll])
  expect(query).not.toHaveBeenCalled()
  expect(await find([poll, liveBlog], query)).toEqual([poll, { ...liveBlog, object }])
})

test('a draft opens without the id if the server doesn’t know the field, but not after a temporary failure', async () => {
  const unknownField = {
    graphQLErrors: [{ message: 'Cannot query field "id" on type "LiveBlog".' }],
  }
  expect(await find([liveBlog], () => Promise.reject(unknownField))).toEqual([liveBlog])
  const failures = [
    new Error('offline'),
    { graphQLErrors: [{ path: ['FindDraftBySlug'] }] },
    { graphQLErrors: [{ extensions: { code: 'Unauthenticated' } }] },
  ]
  for (const failure of failures) {
    await expect(find([liveBlog], () => Promise.reject(failure))).rejects.toBe(failure)
  }
})
