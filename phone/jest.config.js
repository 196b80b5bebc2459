const { join } = require('node:path')
const { moduleNameMapper, workerGracefulExitTimeout } = require('../jest.config.js')

const rootDir = join(__dirname, '..')

// Closing the app is up to the journeys, whoever loads the library.
process.env.RNTL_SKIP_AUTO_CLEANUP = 'true'

/** The app as one platform gets it: the files and the builds of packages that its bundler would choose. */
const project = (platform) => {
  const { passWithNoTests, snapshotResolver, watchPlugins, ...preset } = require(
    `jest-expo/${platform}/jest-preset.js`,
  )
  return {
    ...preset,
    rootDir,
    testMatch: ['<rootDir>/phone/*.journey.tsx'],
    testEnvironment: '<rootDir>/phone/support/environment.js',
    setupFiles: [...preset.setupFiles, '<rootDir>/phone/native/setup.js'],
    resolver: 'react-native-reanimated/jest/resolver.js',
    transformIgnorePatterns: [],
    moduleNameMapper: { ...preset.moduleNameMapper, ...moduleNameMapper },
  }
}

module.exports = {
  rootDir,
  projects: ['ios', 'android'].map(project),
  globalSetup: '<rootDir>/phone/support/sandbox.js',
  // The first run compiles the app on the way, and a busy machine is no failure.
  testTimeout: 600_000,
  workerGracefulExitTimeout,
  // The app's own timers run on when a journey is over.
  forceExit: true,
}
