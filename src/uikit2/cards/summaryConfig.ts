export const summaryConfig = {
  compartment: {
    titleSize: 'extra-large',
    titleColor: 'primary',
    titleFontWeight: 'bold',
    titleGap: 8,
    contentGap: 20,
    iconSize: 'default',
    infoIconSize: 'x-small',
  },
  card: {
    titleSize: 'small',
    titleColor: 'placeholder',
    titleFontWeight: 'regular',
    titleGap: 4,
    contentGap: 12,
    iconSize: 'x-small',
    infoIconSize: 'micro',
  },
} as const

/** The maximum number of lines that a card shows of its summary. */
export const numberOfLinesConfig = { raw: 6, markdown: 5 }

export type SummaryType = keyof typeof numberOfLinesConfig
