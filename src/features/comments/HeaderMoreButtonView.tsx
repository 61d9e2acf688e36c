export const HeaderMoreButtonView = (_: { userID: string }) => null
