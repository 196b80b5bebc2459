import { parseArgs, type ParseArgsConfig } from 'node:util'

/** Ends a command with a sentence for the person at the keyboard. */
export class Stop extends Error {
  override name = 'Stop'
}

export const say = (text: string) => void process.stdout.write(`${text}\n`)

/** A command's flags. What it doesn't know is answered with a sentence that says what it does know. */
export function flags<T extends NonNullable<ParseArgsConfig['options']>>(
  args: string[],
  options: T,
  usage: string,
) {
  try {
    return parseArgs({ args, options, allowPositionals: usage.includes('[filter]') })
  } catch (error) {
    // Node's message goes on about double dashes after its first sentence.
    const reason = error instanceof Error ? error.message.split('. ')[0] : error
    throw new Stop(`${String(reason)}. Usage: ${usage}`)
  }
}
