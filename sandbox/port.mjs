/** The app's build reads the second name too, so both agree. */
export const port = Number(process.env.PORT ?? process.env.EXPO_PUBLIC_SANDBOX_PORT ?? 4400)
