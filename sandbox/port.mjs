/** `EXPO_PUBLIC_SANDBOX_PORT` is also read by the app's build, so both use the same port. */
export const port = Number(process.env.PORT ?? process.env.EXPO_PUBLIC_SANDBOX_PORT ?? 4400)
