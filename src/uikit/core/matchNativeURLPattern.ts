export interface ParsedImageURL {
  scheme: string | null
  subdomain: string | null
  domain: string | null
  tld: string | null
  directory: string | null
  transformationString: string | null
  version: string | null
  filename: string | null
  extension: string | null
}

const value = '[-A-Za-z0-9_~ ,.:]+'
const file = `(?:/(?<filename>${value})\\.(?<extension>${value}))?`

const address = new RegExp(
  `^(?<scheme>${value})://(?<host>${value})/image/(?<directory>${value})(?:/(?<rest>[^]*))?$`,
)
const hostLabels = new RegExp(
  `^(?:(?<subdomain>${value})\\.)?(?<domain>${value})\\.(?<tld>${value})$`,
)
const versionFirst = new RegExp(`^v(?<version>${value})${file}$`)
const transformationFirst = new RegExp(
  `^(?<transformationString>${value})(?:/v(?<version>${value}))?${file}$`,
)

/** Parses a URL of the image CDN. A port becomes part of `tld`. */
export function matchNativeURLPattern(url: string): ParsedImageURL {
  const whole = address.exec(url)?.groups
  const labels = whole && hostLabels.exec(whole.host)?.groups
  if (!whole || !labels) return parsed({})

  const rest = whole.rest ?? ''
  const path = versionFirst.exec(rest) ?? transformationFirst.exec(rest)
  return parsed({ ...whole, ...labels, ...path?.groups })
}

function parsed(groups: Record<string, string | undefined>): ParsedImageURL {
  return {
    scheme: groups.scheme ?? null,
    subdomain: groups.subdomain ?? null,
    domain: groups.domain ?? null,
    tld: groups.tld ?? null,
    directory: groups.directory ?? null,
    transformationString: groups.transformationString ?? null,
    version: groups.version ?? null,
    filename: groups.filename ?? null,
    extension: groups.extension ?? null,
  }
}
