import { colors } from '@/uikit2/primitives/colors'
import { theme as dark } from '@/uikit2/primitives/darkTheme'
import { theme as light } from '@/uikit2/primitives/lightTheme'

/** The app sets the theme in the fragment of the page's address. The CSS uses the colours as variables. */
export function followTheme() {
  const apply = () => {
    const { type, scheme } = document.baseURI.endsWith('#dark') ? dark : light
    const { style } = document.documentElement
    style.colorScheme = type
    for (const [name, shade] of Object.entries(scheme))
      style.setProperty(`--${name}`, colors[shade])
  }
  apply()
  window.addEventListener('hashchange', apply)
}
