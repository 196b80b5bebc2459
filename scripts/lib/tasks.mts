import { availableParallelism, totalmem } from 'node:os'
import { say } from './say.mts'
import { start, type Environment } from './processes.mts'

export interface Counts {
  passed: number
  failed: number
}

export interface Task {
  name: string
  command: string[]
  env?: Environment
  /** How many processors it keeps busy. */
  cores?: number
  /** The task whose result it needs. */
  after?: string
  /** For a task that runs many tests: how they went. */
  count?: (log: string) => Counts
}

/** Some 2.5 GB go with each busy processor, so a small memory counts as fewer of them. */
export const cores = Math.max(1, Math.min(availableParallelism(), Math.floor(totalmem() / 2.5e9)))

/** Runs tasks side by side as far as the machine allows, prints how each went, and adds up the results. */
export async function runTasks(tasks: Task[], cwd?: string): Promise<Counts> {
  const total = { passed: 0, failed: 0 }
  const width = Math.max(...tasks.map((task) => task.name.length))
  const went = new Map<string, boolean>()
  const waiting = new Set(tasks)
  const busy = new Map<Task, Promise<void>>()
  const load = () => [...busy.keys()].reduce((sum, task) => sum + (task.cores ?? 1), 0)

  const finish = (task: Task, counts: Counts, note: string, log = '') => {
    total.passed += counts.passed
    total.failed += counts.failed
    went.set(task.name, counts.failed === 0)
    say(`${counts.failed ? 'FAILED' : 'ok    '}  ${task.name.padEnd(width)}  ${note}`)
    if (counts.failed) say(`${log.trim().replace(/^/gm, '  | ')}\n`)
  }

  const run = async (task: Task) => {
    const began = Date.now()
    let log = ''
    const code = await start(task.command, { env: task.env, cwd, onText: (text) => (log += text) }).ended
    const counts = countOf(task, code, log)
    const many = task.count ? `  ${counts.passed} of ${counts.passed + counts.failed} passed` : ''
    finish(task, counts, `${((Date.now() - began) / 1000).toFixed(1).padStart(6)} s${many}`, log)
    busy.delete(task)
  }

  while (waiting.size + busy.size > 0) {
    for (const task of waiting) {
      const needed = task.after === undefined || went.get(task.after)
      if (needed === undefined || (busy.size > 0 && load() + (task.cores ?? 1) > cores)) continue
      waiting.delete(task)
      if (needed) busy.set(task, run(task))
      else finish(task, { passed: 0, failed: 1 }, `not run, since "${task.after}" failed`)
    }
    await Promise.race(busy.values())
  }
  return total
}

/** A program that failed without a failed test to show for it is itself the failure. */
function countOf(task: Task, code: number, log: string): Counts {
  let counts = { passed: task.count ? 0 : Number(code === 0), failed: 0 }
  try {
    counts = task.count?.(log) ?? counts
  } catch {
    return { passed: 0, failed: 1 }
  }
  return code !== 0 && counts.failed === 0 ? { ...counts, failed: 1 } : counts
}
