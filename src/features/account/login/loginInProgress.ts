let currentLogin: Promise<unknown> | null = null

/** Runs a login. Until it has ended `afterLogin` waits, even if the login page unmounts in the meantime. */
export async function runLogin<Result>(login: () => Promise<Result>) {
  const newLogin = login()
  currentLogin = newLogin
  try {
    return await newLogin
  } finally {
    if (currentLogin === newLogin) currentLogin = null
  }
}

export const isLoginInProgress = () => currentLogin !== null

/** Calls `step` now, or when the login that is in progress has ended. */
export async function afterLogin(step: () => void) {
  if (currentLogin) await currentLogin.catch(() => {})
  step()
}
