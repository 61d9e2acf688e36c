// Simulates every server that the app sends requests to, in one process and under any host name. The page /control
// lists the commands, `content/accounts.mjs` the accounts.
import { createServer } from 'node:http'
import { controlRoutes } from './control.mjs'
import { applyFault, takeFault } from './faults.mjs'
import { documentOf, operationsOf, serveGraphql } from './graphql/endpoint.mjs'
import { allowEveryOrigin, readExchange, send, sendJson } from './http.mjs'
import { mailboxRoutes } from './mailbox.mjs'
import { pictureRoutes } from './pictures/routes.mjs'
import { port } from './port.mjs'
import { accountRoutes } from './rest/accounts.mjs'
import { captchaRoutes } from './rest/captcha.mjs'
import { configurationRoutes } from './rest/configuration.mjs'
import { serveEditorSockets } from './rest/editorSocket.mjs'
import { electionRoutes } from './rest/elections.mjs'
import { embedRoutes } from './rest/embeds.mjs'
import { fileRoutes } from './rest/files.mjs'
import { kitAssetRoutes } from './rest/kitAssets.mjs'
import { ministryRoutes } from './rest/ministries.mjs'
import { siteRoutes } from './rest/site.mjs'
import { trackingRoutes } from './rest/tracking.mjs'
import { uploadRoutes } from './rest/uploads.mjs'
import { worldOf } from './worlds.mjs'

/** The number of requests that `control/requests` can list. */
const keptRequests = 2000

/**
 * The first pattern that matches handles the request, so if two modules match the same path, the
 * one listed earlier gets it.
 */
const routes = [
  [/^\/(v4\/)?graphql$/, serveGraphql],
  ...mailboxRoutes,
  ...controlRoutes,
  ...accountRoutes,
  ...captchaRoutes,
  ...configurationRoutes,
  ...trackingRoutes,
  ...uploadRoutes,
  ...embedRoutes,
  ...electionRoutes,
  ...ministryRoutes,
  ...fileRoutes,
  ...kitAssetRoutes,
  ...pictureRoutes,
  ...siteRoutes,
]

const server = createServer(async (request, response) => {
  // Comes before the `OPTIONS` answer and the `try`, so that preflight and error responses are
  // covered too.
  allowEveryOrigin(request, response)
  if (request.method === 'OPTIONS') return send(response, '', 'text/plain')
  try {
    const exchange = await readExchange(request, response)
    const route = routes.find(([pattern]) => pattern.test(exchange.path))
    if (!route) return sendJson(response, { message: `no route for ${exchange.path}` }, 404)
    const world = worldOf(exchange)
    // Commands are neither recorded nor hit by faults. Listing the requests thus doesn't change
    // the list, and a command still works while a fault is waiting.
    if (!exchange.path.startsWith('/control')) {
      const { path, operations } = recordRequest(world, exchange)
      // Passed as a function, so the documents are looked up only if `takeFault` asks. It is true
      // for requests without operations, and otherwise if `documentOf` finds a document for each
      // operation.
      const isUnderstood = () =>
        operations.length === 0 || operationsOf(exchange).every(each => documentOf(world, each))
      const fault = takeFault(world, { path, operations, isUnderstood })
      // A truthy result of `applyFault` means that nothing is left to answer. Otherwise the route
      // still runs with the same exchange.
      if (fault && (await applyFault(fault, exchange))) return
    }
    // Without `await` a rejected handler would escape the `catch`, and the app would get no
    // response.
    await route[1](exchange, world)
  } catch (error) {
    console.log(request.url, error)
    sendJson(response, { message: error.message }, 500)
  }
})

function recordRequest(world, exchange) {
  const { method, path, query, headers } = exchange
  // Stays empty for REST paths. For GraphQL it has one entry per operation of a batch, and
  // `operations` and `variables` in the record have the same order.
  const operations = /graphql$/.test(path) ? operationsOf(exchange) : []
  const record = {
    at: new Date().toISOString(),
    method,
    path,
    query,
    headers,
    operations: operations.map(({ operationName }) => operationName),
    variables: operations.map(({ variables }) => variables),
  }
  world.requests.push(record)
  // One record comes in per call, so removing one is enough to keep the limit: number 2001 pushes
  // out the oldest.
  if (world.requests.length > keptRequests) world.requests.shift()
  return record
}

// The sockets share this server and its port, and are attached before it starts to listen.
serveEditorSockets(server)
server.listen(port, () => console.log(`sandbox on http://localhost:${port}`))
