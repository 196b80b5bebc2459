import { checks } from '../lib/checks.mts'
import { flags, Stop } from '../lib/say.mts'
import { conclude, runTasks } from '../lib/tasks.mts'

export async function run(args: string[]) {
  const filter = flags(args, {}, 'npm run check [-- [filter]]').positionals.join(' ')
  const chosen = checks.filter((check) => check.name.includes(filter))
  if (!chosen.length) {
    throw new Stop(
      `No check is called "${filter}". There are: ${checks.map((check) => check.name).join(', ')}.`,
    )
  }
  return conclude(await runTasks(chosen))
}
