const againstFloor = {
  'first card, floor = 1': 'first card (ms)',
  'longest task, floor = 1': 'longest task (ms)',
  'tasks over 50 ms, floor = 1': 'tasks over 50 ms',
  'memory growth, floor = 1': 'memory growth (MB)',
}

const round = figure => (figure >= 100 ? Math.round(figure) : Math.round(figure * 100) / 100)

/** Prints a table with a row for each figure and a column for each page. */
export function printFigures(scene, pages) {
  const rows = {}
  for (const [page, figures] of Object.entries(pages)) {
    for (const [name, figure] of Object.entries(figures)) {
      rows[name] = { ...rows[name], [page]: round(figure) }
    }
  }
  console.log(`\n${scene}`)
  console.table(rows)
}

/** The result has no `holds` if the limit's figure wasn't measured in this run. */
export function checkLimits(scene, limits, { app, floor }) {
  const figureOf = name => {
    const base = againstFloor[name]
    if (!base) return app[name]
    // If both are 0, the app is equal to the floor.
    return floor && (app[base] === floor[base] ? 1 : app[base] / floor[base])
  }
  return Object.entries(limits).map(([name, limit]) => {
    const figure = figureOf(name)
    if (figure === undefined) return { text: `not taken  ${scene}: ${name}` }
    const holds = limit.holds(figure)
    const verdict = holds ? 'holds' : 'BROKEN'
    return {
      holds,
      text: `${verdict.padEnd(9)}  ${scene}: ${name}: ${round(figure)} (${limit.text})`,
    }
  })
}
