import { availableParallelism, totalmem } from 'node:os'

import { start, type Environment } from './processes.mts'
import { say } from './say.mts'

export interface Result {
  passed: number
  /** A line for each failure. */
  failures: string[]
}

export interface Task {
  name: string
  command: string[]
  env?: Environment
  /** How many processors it keeps busy. */
  cores?: number
  /** The task whose result it needs. */
  after?: string
  /** For a task that runs many tests: how they went, read from its report or from what it printed. */
  read?: (log: string) => Result
}

/** Some 2.5 GB go with each busy processor, so a small memory counts as fewer of them. */
export const cores = Math.max(1, Math.min(availableParallelism(), Math.floor(totalmem() / 2.5e9)))

/** A program that failed without a failed test to show for it is itself the failure. */
function resultOf({ name, read }: Task, code: number, log: string): Result {
  if (!read) return code === 0 ? { passed: 1, failures: [] } : { passed: 0, failures: [name] }
  let result: Result = { passed: 0, failures: [] }
  try {
    result = read(log)
  } catch {
    return { passed: 0, failures: [`${name}: no report was written`] }
  }
  if (code !== 0 && !result.failures.length) result.failures.push(`${name}: ended with code ${code}`)
  if (code === 0 && !result.passed) result.failures.push(`${name}: there was nothing to run`)
  return result
}

/** Runs tasks side by side as far as the machine allows, prints how each went, and adds up the results. */
export async function runTasks(tasks: Task[]): Promise<Result> {
  const total: Result = { passed: 0, failures: [] }
  const width = Math.max(...tasks.map((task) => task.name.length))
  const went = new Map<string, boolean>()
  const waiting = new Set(tasks)
  const busy = new Map<Task, Promise<void>>()
  const load = () => [...busy.keys()].reduce((sum, task) => sum + (task.cores ?? 1), 0)

  const finish = ({ name }: Task, { passed, failures }: Result, note: string, log = '') => {
    total.passed += passed
    total.failures.push(...failures)
    went.set(name, !failures.length)
    say(`${failures.length ? 'FAILED' : 'ok    '}  ${name.padEnd(width)}  ${note}`)
    if (failures.length && log) say(`${log.trim().replace(/^/gm, '  | ')}\n`)
  }

  const run = async (task: Task) => {
    const began = Date.now()
    let log = ''
    const code = await start(task.command, { env: task.env, onText: (text) => (log += text) }).ended
    const result = resultOf(task, code, log)
    const many = task.read ? `  ${result.passed} passed, ${result.failures.length} failed` : ''
    finish(task, result, `${((Date.now() - began) / 1000).toFixed(1).padStart(6)} s${many}`, log)
    busy.delete(task)
  }

  while (waiting.size + busy.size > 0) {
    for (const task of waiting) {
      const needed = task.after === undefined || went.get(task.after)
      if (needed === undefined || (busy.size > 0 && load() + (task.cores ?? 1) > cores)) continue
      waiting.delete(task)
      if (needed) busy.set(task, run(task))
      else finish(task, { passed: 0, failures: [task.name] }, `not run, since "${task.after}" failed`)
    }
    if (busy.size) await Promise.race(busy.values())
  }
  return total
}

/** The closing lines of a run, and its exit code. */
export function conclude({ passed, failures }: Result) {
  if (failures.length) say(`\nFailed:\n${failures.map((line) => `- ${line}`).join('\n')}\n`)
  say(`${passed} passed, ${failures.length} failed`)
  return failures.length ? 1 : 0
}
