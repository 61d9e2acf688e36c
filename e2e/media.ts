import type { Page } from '@playwright/test'
import type { Control } from './sandbox'

export const classic = { 'ff-override': '[["reimagine",false]]', 'channel-manager-tooltip': 'true' }

export const visibleText = (page: Page, text: string | RegExp) =>
  page.getByText(text).locator('visible=true').first()

export const labelled = (page: Page, label: string) =>
  page.getByLabel(label, { exact: true }).locator('visible=true').first()

export const setAppState = (page: Page, state: 'active' | 'background') =>
  page.evaluate(next => globalThis.lorvantaTest.appState.set(next), state)

type Point = [x: number, y: number]

export async function drag(page: Page, from: Point, to: Point) {
  await page.mouse.move(...from)
  await page.mouse.down()
  await page.mouse.move(...to, { steps: 8 })
  await page.mouse.up()
}

/** The variables of each request of the operation, also if it was sent in a batch. */
export async function getSentVariables(control: Control, operation: string) {
  type Request = { operations: string[]; variables: { cursor?: string | null }[] }
  const requests = await control<Request[]>('requests', { operation })
  return requests.flatMap(({ operations, variables }) =>
    variables.filter((_, index) => operations[index] === operation),
  )
}

/**
 * Call this before the page opens. The app's audio element isn't in the document, so this gets it from the call of
 * `play`.
 */
export async function listenToAudio(page: Page) {
  await page.addInitScript(() => {
    const { play } = HTMLAudioElement.prototype
    HTMLAudioElement.prototype.play = function () {
      Object.assign(globalThis, { audioElement: this })
      return play.call(this)
    }
  })
  type AudioGlobal = { audioElement?: HTMLAudioElement }
  return {
    /** The name of the file that is playing. */
    playingFile: () =>
      page.evaluate(() => {
        const audio = (globalThis as AudioGlobal).audioElement
        const sounds = audio && !audio.paused && audio.currentTime > 0
        return sounds ? audio.src.split('/').at(-1) : 'nothing'
      }),
    skipToTheEnd: () =>
      page.evaluate(() => {
        const audio = (globalThis as AudioGlobal).audioElement
        if (audio) audio.currentTime = audio.duration - 0.2
      }),
  }
}
