let underWay: Promise<unknown> | null = null

/** Runs a login and remembers it until it ends, also if its page unmounts in the meantime. */
export async function runLogin<Result>(login: () => Promise<Result>) {
  const mine = login()
  underWay = mine
  try {
    return await mine
  } finally {
    if (underWay === mine) underWay = null
  }
}

export const isLoginUnderWay = () => underWay !== null

/** Calls `step` now, or when the login that is in progress has ended. */
export async function afterLogin(step: () => void) {
  if (underWay) await underWay.catch(() => {})
  step()
}
