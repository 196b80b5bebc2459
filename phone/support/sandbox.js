const { spawn } = require('node:child_process')
const { once } = require('node:events')
const { join } = require('node:path')

/** Starts a retailer for this run; each journey has a session of its own there. */
module.exports = async () => {
  const sandbox = spawn(process.execPath, [join(__dirname, '../../sandbox/main.mts')], {
    env: { ...process.env, PORT: '0' },
    stdio: ['ignore', 'pipe', 'inherit'],
  })
  process.once('exit', () => sandbox.kill())
  process.once('SIGTERM', () => process.exit(143))
  const [address] = await once(sandbox.stdout, 'data')
  // Node gives the first of a name's addresses a quarter of a second only, which compiling a screen takes longer than.
  process.env.EXPO_PUBLIC_SERVER = String(address).trim().replace('localhost', '127.0.0.1')
  process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY = 'any'
}
