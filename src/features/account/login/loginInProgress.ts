let startedLogins = 0
let currentLogin: Promise<unknown> | null = null

/**
 * Call this when the reader starts a login. Only the newest login may finish, so call the result after each request: the
 * reader can leave the page of a slow login, and then somebody else can log in.
 */
export function startLogin() {
  const own = ++startedLogins
  return () => own === startedLogins
}

/** Runs a login. Until it has ended `afterLogin` waits, even if the login page unmounts in the meantime. */
export async function runLogin<Result>(login: (isNewest: () => boolean) => Promise<Result>) {
  const newLogin = login(startLogin())
  currentLogin = newLogin
  try {
    return await newLogin
  } finally {
    if (currentLogin === newLogin) currentLogin = null
  }
}

export const isLoginInProgress = () => currentLogin !== null

/** Calls `step` now, or when the login that is in progress has ended, and any newer one that started meanwhile. */
export async function afterLogin(step: () => void) {
  while (currentLogin) await currentLogin.catch(() => {})
  step()
}
