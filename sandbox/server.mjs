import { createServer } from 'node:http'
import { answerGraphql } from './graphql/endpoint.mjs'
import { allowEveryOrigin, readExchange, send, sendJson } from './http.mjs'
import { pictureRoutes } from './pictures/routes.mjs'
import { accountRoutes } from './rest/accounts.mjs'
import { configurationRoutes } from './rest/configuration.mjs'
import { kitAssetRoutes } from './rest/kitAssets.mjs'
import { trackingRoutes } from './rest/tracking.mjs'
import { worldOf } from './worlds.mjs'

const port = Number(process.env.PORT ?? 4400)

const routes = [
  [/^\/(v4\/)?graphql$/, answerGraphql],
  ...accountRoutes,
  ...configurationRoutes,
  ...trackingRoutes,
  ...kitAssetRoutes,
  ...pictureRoutes,
]

const server = createServer(async (request, response) => {
  allowEveryOrigin(request, response)
  if (request.method === 'OPTIONS') return send(response, '', 'text/plain', 200)
  try {
    const exchange = await readExchange(request, response)
    const route = routes.find(([pattern]) => pattern.test(exchange.path))
    if (!route) return sendJson(response, { error: `nothing answers ${exchange.path}` }, 404)
    await route[1](exchange, worldOf(exchange))
  } catch (error) {
    console.log(error)
    sendJson(response, { error: error.message }, 500)
  }
})

server.listen(port, () => console.log(`sandbox on http://localhost:${port}`))
