import {
  addToSet,
  formatContentDate,
  removeFromSet,
  replaceRef,
  type SetDate,
} from '../contentRecord'

interface NewsAuthor {
  name: string
  profilePicture: string
  path: string
  /** "MEDIA PARTNER", "UGC" or "PROMOTED". */
  label?: string
  /** Contains "VERIFIED" if the author is verified. */
  flags: ReadonlySet<string>
}

interface NewsContent {
  title: string
  /** The path that the title and the picture open. */
  path: string
  slug: string
  summary: string
  /** The formatted date. */
  date: string
  author: NewsAuthor
  /** Flags for the card's layout and style, such as "PLACEHOLDER" or "FULL WIDTH". */
  configs: ReadonlySet<string>
  /** Keys of content labels, in the order in which they are shown. */
  labels: ReadonlySet<string>
  price: string
}

/** The content of a story card. It is immutable: each method returns a new record. */
export interface NewsContentData extends NewsContent {
  setTitle(title: string): NewsContentData
  setPath(path: string): NewsContentData
  setPathRef(ref: string): NewsContentData
  setSlug(slug: string): NewsContentData
  setSummary(summary: string): NewsContentData
  setPrice(price: string): NewsContentData
  setDate: SetDate<NewsContentData>
  setAuthorName(name: string): NewsContentData
  setAuthorProfilePicture(url: string): NewsContentData
  setAuthorPath(path: string): NewsContentData
  setAuthorLabel(label?: string): NewsContentData
  addAuthorFlags(flag: string): NewsContentData
  removeAuthorFlags(flag: string): NewsContentData
  addConfig(flag: string): NewsContentData
  removeConfig(flag: string): NewsContentData
  addLabel(label: string): NewsContentData
  removeLabel(label: string): NewsContentData
}

export function ContentDataBuilderV2(content: NewsContent = loadingContent): NewsContentData {
  const { path, author, configs, labels } = content
  const change = (changes: Partial<NewsContent>) => ContentDataBuilderV2({ ...content, ...changes })
  const changeAuthor = (changes: Partial<NewsAuthor>) =>
    change({ author: { ...author, ...changes } })
  return {
    ...content,
    setTitle: title => change({ title }),
    setPath: newPath => change({ path: newPath }),
    setPathRef: ref => change({ path: replaceRef(path, ref) }),
    setSlug: slug => change({ slug }),
    setSummary: summary => change({ summary }),
    setPrice: price => change({ price }),
    setDate: (date, dateFormat) => change({ date: formatContentDate(date, dateFormat) }),
    setAuthorName: name => changeAuthor({ name }),
    setAuthorProfilePicture: profilePicture => changeAuthor({ profilePicture }),
    setAuthorPath: authorPath => changeAuthor({ path: authorPath }),
    setAuthorLabel: label => changeAuthor({ label }),
    addAuthorFlags: flag => changeAuthor({ flags: addToSet(author.flags, flag) }),
    removeAuthorFlags: flag => changeAuthor({ flags: removeFromSet(author.flags, flag) }),
    addConfig: flag => change({ configs: addToSet(configs, flag) }),
    removeConfig: flag => change({ configs: removeFromSet(configs, flag) }),
    addLabel: label => change({ labels: addToSet(labels, label) }),
    removeLabel: label => change({ labels: removeFromSet(labels, label) }),
  }
}

const none: ReadonlySet<string> = new Set()

const loadingContent: NewsContent = {
  title: 'Sedang memuat...',
  path: '',
  slug: '',
  summary: '',
  date: '',
  author: { name: 'Sedang memuat...', profilePicture: '', path: '', flags: none },
  configs: none,
  labels: none,
  price: 'Rp0',
}
