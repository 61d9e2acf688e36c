import type { ThemeType } from '@/uikit'

export interface CategoryShortcut {
  label: string
  path: string
  /** The path of a picture, for `getUrl` from `useUikit`. */
  logo: string
  /** Set if the picture already contains the label. */
  hideLabel?: boolean
}

const shortcut = (label: string, path: string, picture: string): CategoryShortcut => ({
  label,
  path,
  logo: `assets/logos/${picture}.png`,
})

/** The sections of the app that the home page links to. */
export const getCategoryShortcuts = (theme: ThemeType): CategoryShortcut[] => [
  {
    ...shortcut(
      'Breaking News',
      '/breakingnews',
      `breaking-news-category-v2-${theme === 'dark' ? 'white' : 'color'}`,
    ),
    hideLabel: true,
  },
  shortcut('Video Story', '/video-story', 'category-video'),
  shortcut('Trending', '/trending', 'category-trending'),
  shortcut('Opini & Cerita', '/opini-cerita', 'category-opini-dan-cerita'),
  shortcut('lorvantaPLUS', '/lorvanta-plus', 'category-lorvantaplus'),
  shortcut('Galeri Foto', '/topic/galeri-foto', 'category-picture'),
  shortcut('Kabar Daerah', '/kabar-daerah', 'category-kabar-daerah'),
]
