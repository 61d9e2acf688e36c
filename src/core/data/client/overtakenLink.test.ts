import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client'
import { parse } from 'graphql'
import { Subject } from 'rxjs'
import { overtakenLink } from './overtakenLink'

const write = parse('mutation follow { Follow { id } }')
const own = 'IsUserFollowingObjectIDAndObjectType'

test.each([
  ['what is asked of the reader, a write overtakes', own, true, ['old', 'new'], 'new'],
  ['what is asked of the reader, no write overtakes', own, false, ['old'], 'old'],
  ['what everybody reads, a write overtakes', 'FindTopic', true, ['old'], 'old'],
])('%s', async (_name, field, isOvertaken, answers, shown) => {
  const requests: Subject<ApolloLink.Result>[] = []
  const server = new ApolloLink(() => {
    const request = new Subject<ApolloLink.Result>()
    requests.push(request)
    return request
  })
  const link = ApolloLink.from([overtakenLink(), server])
  const client = new ApolloClient({
    link,
    cache: new InMemoryCache(),
    devtools: { enabled: false },
  })
  const answer = (index: number, data: Record<string, unknown>) => {
    requests[index].next({ data })
    requests[index].complete()
  }
  const asked = client.query({ query: parse(`query ask { ${field} }`) })
  if (isOvertaken) {
    const written = client.mutate({ mutation: write })
    answer(1, { Follow: null })
    await written
  }
  answer(0, { [field]: answers[0] })
  if (answers.length > 1) answer(requests.length - 1, { [field]: answers[1] })

  expect((await asked).data).toEqual({ [field]: shown })
  expect(requests).toHaveLength(answers.length + Number(isOvertaken))
})
