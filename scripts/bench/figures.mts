import { spawnSync } from 'node:child_process'
import { writeFileSync } from 'node:fs'
import { availableParallelism, loadavg } from 'node:os'

import { say } from '../lib/say.mts'

export interface Figure {
  name: string
  value: number
  unit: string
  /** The most that is allowed; figures without it are told for information. */
  budget?: number
}

const file = 'scripts/bench/results.json'

export const median = (values: number[]) =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0

function committed(): Figure[] {
  const { status, stdout } = spawnSync('git', ['show', `HEAD:./${file}`], { encoding: 'utf8' })
  return status === 0 ? (JSON.parse(stdout) as Figure[]) : []
}

/** Others' work on the same machine makes every time longer. */
export const isBusy = () => (loadavg()[0] ?? 0) > availableParallelism() / 2

/** Prints the figures beside the last committed ones, keeps them, and tells whether all are within budget. */
export function report(figures: Figure[]) {
  const before = new Map(committed().map((figure) => [figure.name, figure.value]))
  const width = Math.max(...figures.map(({ name }) => name.length))
  const column = (value?: number) => (value === undefined ? '–' : String(value)).padStart(9)
  say(`\n${''.padEnd(width)}${column()}   last one   at most`.replace('–', ' ').replace(/^( +) {3}/, '$1now'))
  for (const { name, value, unit, budget } of figures) {
    const isOver = budget !== undefined && value > budget
    const notes = `${column(value)}  ${column(before.get(name))} ${column(budget)}  ${unit}`
    say(`${name.padEnd(width)}${notes}${isOver ? '  TOO MUCH' : ''}`)
  }
  writeFileSync(file, `${JSON.stringify(figures, null, 2)}\n`)
  say(`\nWritten to ${file}; commit it with a change that is meant.`)
  return figures.every(({ value, budget }) => budget === undefined || value <= budget)
}
