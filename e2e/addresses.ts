/**
 * The variables are the same as for `npm start`. With other ports, a second copy of the project can be tested at the
 * same time.
 */
export const appPort = Number(process.env.APP_PORT ?? 8090)
export const galleryPort = appPort + 1
export const sandboxPort = Number(process.env.EXPO_PUBLIC_SANDBOX_PORT ?? 4400)

export const gallery = `http://localhost:${galleryPort}/gallery`
export const sandbox = `http://localhost:${sandboxPort}`
/** The platform's web site, served by the sandbox. */
export const ownSite = `http://www.lorvanta.localhost:${sandboxPort}`
