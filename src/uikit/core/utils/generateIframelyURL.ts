/** The URL at which the embed service returns the metadata or the HTML for `url`. */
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
