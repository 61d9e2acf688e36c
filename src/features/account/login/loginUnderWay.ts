let underWay: Promise<unknown> | null = null

/** Notes a login, which goes on although the page that it began on may close meanwhile. */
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

/** Takes the step at once, or as soon as the login that is under way has ended. */
export async function afterLogin(step: () => void) {
  if (underWay) await underWay.catch(() => {})
  step()
}
