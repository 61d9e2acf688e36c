import type { ViewShot } from './types'

export * from './types'

/**
 * Puts a copy of the view into an SVG, and renders the SVG to a canvas. The browser loads no files for such an SVG, so
 * it must contain the styles, fonts and pictures.
 */
export const viewShot: ViewShot = {
  async capture(view) {
    const source = view.current as unknown as HTMLElement
    const { offsetWidth: width, offsetHeight: height } = source
    const markup = new XMLSerializer().serializeToString(await copyWithStyles(source))
    const fonts = await Promise.all(findFonts(markup).map(withFiles))
    const picture = new Image()
    picture.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(
      `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
        <style>${fonts.join('')}</style>
        <foreignObject width="100%" height="100%">${markup}</foreignObject>
      </svg>`,
    )}`
    await picture.decode()
    const canvas = Object.assign(document.createElement('canvas'), { width, height })
    canvas.getContext('2d')?.drawImage(picture, 0, 0)
    return canvas.toDataURL('image/png')
  },
}

/** Copies the computed style of each element, because style sheets don't apply inside the SVG. */
async function copyWithStyles(source: HTMLElement) {
  const copy = source.cloneNode(true) as HTMLElement
  const copies = [copy, ...copy.querySelectorAll('*')]
  const styles = [source, ...source.querySelectorAll('*')].map(async (original, index) => {
    const look = getComputedStyle(original)
    const text = Array.from(look, name => `${name}:${look.getPropertyValue(name)}`).join(';')
    copies[index].setAttribute('style', await withFiles(text))
    if (original instanceof HTMLImageElement) {
      copies[index].setAttribute('src', await readFile(original.currentSrc))
    }
  })
  await Promise.all(styles)
  return copy
}

const findFonts = (markup: string) =>
  Array.from(document.styleSheets)
    .flatMap(sheet => Array.from(sheet.cssRules))
    .filter(rule => rule instanceof CSSFontFaceRule)
    .filter(({ style }) =>
      markup.includes(style.getPropertyValue('font-family').replaceAll('"', '')),
    )
    .map(({ cssText }) => cssText)

/** Replaces the URLs in a style by the files' content. */
async function withFiles(css: string) {
  const addresses = Array.from(css.matchAll(/url\("(?!data:)([^"]+)"\)/g), ([, address]) => address)
  const files = await Promise.all(addresses.map(readFile))
  return addresses.reduce((text, address, index) => text.replace(address, files[index]), css)
}

async function readFile(address: string) {
  // A file that can't be loaded is left out, so that the rest is still rendered.
  const file = await fetch(address).then(
    reply => reply.blob(),
    () => new Blob(),
  )
  return new Promise<string>((resolve, reject) => {
    const reader = new FileReader()
    reader.onload = () => resolve(String(reader.result))
    reader.onerror = reject
    reader.readAsDataURL(file)
  })
}
