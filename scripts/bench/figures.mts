import { spawnSync } from 'node:child_process'
import { readFileSync, writeFileSync } from 'node:fs'
import { availableParallelism, loadavg } from 'node:os'

import { say } from '../lib/say.mts'

export interface Served {
  address: string
  folder: string
}

export interface Figure {
  name: string
  value: number
  unit: string
  /** The most that is allowed; figures without a limit are told for information. */
  budget?: number
  /** The least that is allowed. */
  least?: number
}

export const file = 'scripts/bench/results.json'

export const median = (values: number[]) =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0

type Results = Record<string, Figure[]>

function committed(): Results {
  const { status, stdout } = spawnSync('git', ['show', `HEAD:./${file}`], { encoding: 'utf8' })
  return status === 0 ? (JSON.parse(stdout) as Results) : {}
}

/** Others' work on the same machine makes every time longer. */
export const isBusy = () => (loadavg()[0] ?? 0) > availableParallelism() / 2

const isWithin = ({ value, budget = Infinity, least = -Infinity }: Figure) =>
  value <= budget && value >= least

/** Prints a part's figures beside the last committed ones, keeps them, and tells whether all are within their limits. */
export function report(part: string, figures: Figure[]) {
  const last = new Map(committed()[part]?.map(({ name, value }) => [name, value]))
  const width = Math.max(...figures.map(({ name }) => name.length))
  const row = (name: string, ...columns: (string | number | undefined)[]) =>
    name.padEnd(width) + columns.map((column) => String(column ?? '–').padStart(10)).join('')
  say(`\n${row(part, 'now', 'last one', 'limit')}`)
  for (const figure of figures) {
    const { name, value, unit, budget, least } = figure
    const verdict = isWithin(figure) ? '' : '  NOT GOOD ENOUGH'
    say(`${row(name, value, last.get(name), budget ?? least)}  ${unit}${verdict}`)
  }
  const all = { ...(JSON.parse(readFileSync(file, 'utf8')) as Results), [part]: figures }
  writeFileSync(file, `${JSON.stringify(all, null, 2)}\n`)
  return figures.every(isWithin)
}
