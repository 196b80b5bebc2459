import { flags, say } from '../lib/say.mts'
import { webBuild } from '../lib/web-build.mts'

export async function run(args: string[]) {
  flags(args, {}, 'npm run build')
  say(`The browser app is in ${await webBuild()}`)
}
