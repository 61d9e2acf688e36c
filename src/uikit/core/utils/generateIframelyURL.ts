/** The address at which the embed service describes or draws `url`. */
export function generateIframelyURL(
  base: string,
  key: string,
  url: string,
  extra: Record<string, string> = {},
): string {
  const address = new URL(base)
  for (const [name, value] of Object.entries({ api_key: key, url, ...extra })) {
    address.searchParams.append(name, value)
  }
  return address.toString()
}
