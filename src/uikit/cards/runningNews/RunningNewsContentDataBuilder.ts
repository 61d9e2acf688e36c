import type { ReactNode } from 'react'
import {
  addToSet,
  formatContentDate,
  removeFromSet,
  replaceRef,
  type SetDate,
} from '../contentRecord'

interface RunningNewsAuthor {
  name: string
  avatar: string
  /** Contains "VERIFIED" if the author is verified. */
  flags: ReadonlySet<string>
}

interface RunningNewsContent {
  title: string
  /** The formatted date. */
  date: string
  author: RunningNewsAuthor
  path?: string
  /** A text, or a rendered document. */
  summary?: ReactNode
  /** Keys of content labels, in the order in which they are shown. */
  labels: ReadonlySet<string>
  /** Flags for the entry's layout and style, such as "PLACEHOLDER" or "LATEST". */
  configs: ReadonlySet<string>
}

/** The content of an entry in a running-news timeline. It is immutable: each method returns a new record. */
export interface RunningNewsContentData extends RunningNewsContent {
  setTitle(title: string): RunningNewsContentData
  setPath(path?: string): RunningNewsContentData
  setPathRef(ref: string): RunningNewsContentData
  setSummary(summary?: ReactNode): RunningNewsContentData
  setDate: SetDate<RunningNewsContentData>
  setAuthorName(name: string): RunningNewsContentData
  setAuthorAvatar(url: string): RunningNewsContentData
  addAuthorFlags(flag: string): RunningNewsContentData
  removeAuthorFlags(flag: string): RunningNewsContentData
  addConfig(flag: string): RunningNewsContentData
  removeConfig(flag: string): RunningNewsContentData
  addLabel(label: string): RunningNewsContentData
  removeLabel(label: string): RunningNewsContentData
}

export function RunningNewsContentDataBuilder(
  content: RunningNewsContent = loadingContent,
): RunningNewsContentData {
  const { path, author, configs, labels } = content
  const change = (changes: Partial<RunningNewsContent>) =>
    RunningNewsContentDataBuilder({ ...content, ...changes })
  const changeAuthor = (changes: Partial<RunningNewsAuthor>) =>
    change({ author: { ...author, ...changes } })
  return {
    ...content,
    setTitle: title => change({ title }),
    setPath: newPath => change({ path: newPath }),
    // An entry without a path stays without one.
    setPathRef: ref => change({ path: path && replaceRef(path, ref) }),
    setSummary: summary => change({ summary }),
    setDate: (date, dateFormat) => change({ date: formatContentDate(date, dateFormat) }),
    setAuthorName: name => changeAuthor({ name }),
    setAuthorAvatar: avatar => changeAuthor({ avatar }),
    addAuthorFlags: flag => changeAuthor({ flags: addToSet(author.flags, flag) }),
    removeAuthorFlags: flag => changeAuthor({ flags: removeFromSet(author.flags, flag) }),
    addConfig: flag => change({ configs: addToSet(configs, flag) }),
    removeConfig: flag => change({ configs: removeFromSet(configs, flag) }),
    addLabel: label => change({ labels: addToSet(labels, label) }),
    removeLabel: label => change({ labels: removeFromSet(labels, label) }),
  }
}

const none: ReadonlySet<string> = new Set()

const loadingContent: RunningNewsContent = {
  title: 'Sedang memuat...',
  date: '',
  author: { name: 'Sedang memuat...', avatar: '', flags: none },
  labels: none,
  configs: none,
}
