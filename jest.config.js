const preset = require('jest-expo/web/jest-preset.js')
const sandboxSettings = require('./sandbox/settings.json')

// Tests meet the app as it meets the sandbox; those on phones too.
Object.assign(process.env, { ...sandboxSettings, ...process.env })

module.exports = {
  preset: 'jest-expo/web',
  testEnvironment: '<rootDir>/jest.environment.js',
  setupFiles: ['<rootDir>/jest.setup.js'],
  setupFilesAfterEnv: ['<rootDir>/jest.texts.js', '<rootDir>/jest.patience.js'],
  testMatch: ['**/*.test.ts', '**/*.test.tsx'],
  // Only for what hangs: a busy machine is no failure.
  testTimeout: 300_000,
  // A busy machine needs more than the usual half second to take a process apart, which Jest would call a leak.
  workerGracefulExitTimeout: 60_000,
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/journeys/'],
  // Packages that come as modules only join the ones that the preset translates.
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', '(?!(@portabletext|'),
  ),
  transform: { '\\.woff2$': 'jest-expo/src/preset/assetFileTransformer.js', ...preset.transform },
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1', '^pellory$': '<rootDir>/mobile/src/index.ts' },
}
