/*
 * Turns a set of colour roles into a nested object that is keyed by component, part and state, as
 * in `select.hover.background`. A component colour is a role read from the scheme, a fixed name
 * such as 'red', or a choice between two values that depends on the theme type. The type and the
 * scheme are also stored in the result, so code that holds a theme can still reach roles that no
 * component section reads, such as `warning`. `getTheme` calls the function once for each of the
 * two schemes and hands out those results, while a direct call builds a new object that is not
 * `===` to either.
 */
import type { Scheme } from './schemes'

/**
 * Decides only which argument `lightOrDark` returns; it does not select a scheme. The caller has
 * to pass the two in matching pairs, as `getTheme` does, because the compiler accepts 'light'
 * together with `darkScheme`. That mix would give the gray90 background of the dark scheme with
 * the 'blueDark' links and the 'black' modal overlay meant for light. These values are also not
 * the names that `getTheme` takes: it compares with 'default-dark', so passing 'dark' there
 * returns the light theme.
 */
export type ThemeType = 'light' | 'dark'

/** Derives the colours of all components from those of a scheme. */
export function createTheme(type: ThemeType, s: Scheme) {
  // The light value comes first. Both parameters share one type, so swapped arguments still
  // compile and only show up as wrong colours. The `const` type parameter keeps literals, so the
  // link colour has the type 'blueDark' | 'blueLight' and not string. It is needed where one role
  // does not suit both themes: `modal.overlay` is 'black' in light but `backgroundSecondary`,
  // gray80, in dark. Choosing opposite roles can also hold a colour constant: the header text of
  // the datepicker is `tertiary` in light and `primary` in dark, which is gray20 both times, on
  // the same cyan accent.
  const lightOrDark = <const Value>(light: Value, dark: Value) => (type === 'dark' ? dark : light)
  // The colours are names such as 'gray90' and not CSS values, so they have to be resolved before
  // they reach a style sheet; `tableOfContent.boxShadow` is the exception and holds a complete CSS
  // shadow. Both themes have the same keys, because the theme type changes values and never the
  // structure. `as const` makes the properties read-only for the compiler but does not freeze the
  // object at run time. Since `getTheme` shares its two results, a write that gets past the
  // compiler would change the theme for everyone who holds it.
  return {
    type,
    scheme: s,
    common: {
      background: {
        primary: s.backgroundPrimary,
        secondary: s.backgroundSecondary,
      },
      component: {
        placeholder: s.placeholder,
        background: s.backgroundPrimary,
        text: s.primary,
        subText: s.secondary,
        link: lightOrDark('blueDark', 'blueLight'),
        outline: s.border,
      },
    },
    header: {
      background: s.backgroundPrimary,
      border: s.border,
    },
    modal: {
      overlay: lightOrDark('black', s.backgroundSecondary),
    },
    badge: {
      outline: s.backgroundPrimary,
    },
    heading: {
      title: s.primary,
      description: s.secondary,
    },
    newsCard: {
      text: {
        title: s.primary,
        author: s.secondary,
        footer: s.secondary,
        heroSubText: 'white',
        neutralLabel: lightOrDark('gray60', s.secondary),
      },
      background: {
        highlight: s.backgroundHighlighted,
        embed: s.backgroundSecondary,
      },
      icon: {
        default: s.secondary,
        active: 'red',
      },
      badge: 'red',
    },
    runningNews: {
      regular: {
        text: {
          title: s.primary,
          author: s.secondary,
          description: s.secondary,
          label: lightOrDark('red', 'redLight'),
        },
        line: s.border,
        background: {
          highlight: s.backgroundHighlighted,
        },
      },
    },
    comment: {
      text: {
        author: s.primary,
        content: s.primary,
        footer: s.secondary,
        active: s.accent,
      },
      editor: {
        background: s.backgroundSecondary,
        textColor: s.primary,
        topBorder: s.border,
        submitBackground: lightOrDark('white', 'transparent'),
      },
      background: {
        highlight: s.backgroundHighlighted,
      },
    },
    checkbox: {
      defaultBackground: s.backgroundPrimary,
      disabledBackground: s.input.disabledBackground,
      // The border colour of text fields could hardly be seen in the dark theme.
      outline: lightOrDark(s.input.border, s.secondary),
    },
    radio: {
      defaultBackground: s.backgroundPrimary,
      disabledBackground: s.input.disabledBackground,
      outline: lightOrDark(s.input.border, s.secondary),
    },
    formInput: {
      default: {
        text: s.primary,
        subText: s.secondary,
        placeholder: s.input.textPlaceholder,
        background: s.backgroundPrimary,
      },
      disabled: {
        text: s.secondary,
        background: s.input.disabledBackground,
      },
      addOn: {
        text: s.secondary,
        icon: s.primary,
      },
      hover: s.backgroundSecondary,
    },
    datepicker: {
      input: {
        default: {
          text: s.primary,
          subText: s.secondary,
          placeholder: s.input.textPlaceholder,
          background: s.backgroundPrimary,
        },
        disabled: {
          text: s.secondary,
          background: s.input.disabledBackground,
        },
        focus: {
          outline: s.accent,
        },
        outline: lightOrDark(s.input.border, s.border),
      },
      header: {
        text: lightOrDark(s.tertiary, s.primary),
        background: s.accent,
        control: lightOrDark(s.tertiary, s.primary),
      },
      list: {
        default: {
          text: lightOrDark(s.primary, s.tertiary),
          background: lightOrDark(s.backgroundPrimary, s.backgroundTertiary),
        },
        disabled: {
          text: s.secondary,
          background: s.input.disabledBackground,
        },
        hover: {
          text: s.primary,
          background: s.backgroundSecondary,
        },
      },
      calendar: {
        default: {
          text: lightOrDark(s.primary, s.tertiary),
          background: lightOrDark(s.backgroundPrimary, s.backgroundTertiary),
        },
        disabled: {
          text: lightOrDark(s.secondary, s.tertiary),
          background: lightOrDark(s.input.disabledBackground, s.backgroundTertiary),
        },
        hover: {
          text: s.primary,
          background: lightOrDark(s.backgroundSecondary, s.input.disabledBackground),
        },
        selected: {
          text: lightOrDark(s.tertiary, s.primary),
          background: s.accent,
        },
      },
    },
    timepicker: {
      input: {
        default: {
          text: s.primary,
          subText: s.secondary,
          placeholder: s.input.textPlaceholder,
          background: s.backgroundPrimary,
        },
        disabled: {
          text: s.secondary,
          background: s.input.disabledBackground,
        },
        focus: {
          outline: s.accent,
        },
        outline: lightOrDark(s.input.border, s.border),
      },
      header: {
        text: s.tertiary,
        background: s.accent,
      },
      list: {
        default: {
          text: s.primary,
          background: s.backgroundPrimary,
        },
        disabled: {
          text: s.secondary,
          background: s.input.disabledBackground,
        },
        hover: {
          text: s.primary,
          background: lightOrDark(s.input.disabledBackground, s.backgroundSecondary),
        },
      },
    },
    select: {
      default: {
        text: s.primary,
        background: s.backgroundPrimary,
        subText: s.secondary,
        placeholder: s.input.textPlaceholder,
      },
      disabled: {
        text: s.secondary,
        background: s.input.disabledBackground,
      },
      hover: {
        text: s.primary,
        background: s.backgroundSecondary,
      },
    },
    tab: {
      backgroundColor: s.backgroundPrimary,
      activeIndicator: s.accentDark,
      activeText: s.accentDark,
      inactiveText: s.secondary,
      outline: s.border,
    },
    bottomtab: {
      backgroundColor: s.backgroundPrimary,
      inactiveText: s.secondary,
      inactiveIcon: s.secondary,
      borderBottomColor: lightOrDark(s.separator, s.border),
    },
    table: {
      background: {
        zebra: s.backgroundSecondary,
        placeholder: s.backgroundSecondary,
        hover: s.backgroundSecondary,
        empty: s.backgroundSecondary,
      },
    },
    tooltip: {
      background: s.backgroundTertiary,
      title: s.tertiary,
    },
    story: {
      quote: {
        small: s.secondary,
        big: s.primary,
      },
      qna: {
        selectImageForm: {
          background: s.backgroundSecondary,
          text: s.primary,
        },
      },
      bacaJuga: {
        background: s.backgroundSecondary,
      },
      recipe: {
        background: s.backgroundPrimary,
      },
      faq: {
        border: s.border,
      },
      polling: {
        bar: {
          activeBackground: s.accent,
          inactiveBackground: s.placeholder,
        },
      },
    },
    homepage: {
      collectionHorizontalListView: s.backgroundSecondary,
    },
    userLeaderboard: {
      background: {
        stickyItem: s.backgroundHighlighted,
      },
    },
    banner: {
      background: s.backgroundHighlighted,
    },
    summary: {
      card: {
        regular: {
          icon: lightOrDark('cyanDark', 'white'),
          backgroundColor: lightOrDark('cyan20', 'gray80'),
          title: lightOrDark('cyanDark', 'white'),
          info: lightOrDark('cyanDark', 'white'),
        },
        mini: {
          icon: lightOrDark('cyanDark', 'white'),
          backgroundColor: s.backgroundSecondary,
          title: lightOrDark('black', 'white'),
          info: s.secondary,
        },
      },
    },
    editor: {
      border: s.border,
      background: s.backgroundPrimary,
      toolbar: {
        active: s.backgroundSecondary,
        hover: s.backgroundSecondary,
      },
      text: {
        primary: s.primary,
        secondary: s.secondary,
        editorPlaceholder: s.placeholder,
      },
      wrapperBackground: {
        moderation: lightOrDark('darkBlue60', 'gray70'),
        warning: 'orange',
        agreeement: lightOrDark('darkBlue60', 'gray70'),
      },
      componentBackground: {
        primary: lightOrDark('white', 'gray90'),
        secondary: lightOrDark('gray20', 'gray80'),
        warning: 'orange',
      },
    },
    wall: {
      background: lightOrDark('smokeLight', s.backgroundSecondary),
    },
    tableOfContent: {
      boxShadow: lightOrDark(
        '0px 3px 5px -1px rgba(0, 0, 0, 0.2), 0px 1px 18px rgba(0, 0, 0, 0.12), 0px 6px 10px rgba(0, 0, 0, 0.14)',
        '0px 3px 5px -1px rgba(75, 163, 222, 0.2), 0px 1px 18px rgba(75, 163, 222, 0.12), 0px 6px 10px rgba(75, 163, 222, 0.14)',
      ),
    },
    scrollbar: {
      primary: {
        thumb: {
          default: s.secondary,
          hover: s.secondary,
        },
        track: s.backgroundPrimary,
      },
      secondary: {
        thumb: {
          default: 'transparent',
          hover: s.secondary,
        },
        track: 'transparent',
      },
    },
    seekbar: {
      inactiveSeek: s.separator,
      activeSeek: 'cyanDark',
    },
    audioStoryPlayer: {
      controlIconPrimary: s.backgroundTertiary,
      controlIconSecondary: s.backgroundPrimary,
    },
  } as const
}

/**
 * Derived from the return value, so a section added to `createTheme` appears here without a second
 * declaration, and a renamed key becomes a compile error wherever it is read through this type.
 * One type covers both themes: a property set by `lightOrDark` has the union of both alternatives,
 * and checking `type` does not narrow the others. A property read from the scheme can be any
 * `PaletteName`, whereas a fixed one such as `newsCard.badge` has exactly the type 'red'.
 */
export type Theme = ReturnType<typeof createTheme>
