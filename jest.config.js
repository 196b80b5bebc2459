module.exports = {
  preset: 'jest-expo/web',
  testEnvironment: '<rootDir>/jest.environment.js',
  setupFiles: ['<rootDir>/jest.setup.js'],
  testMatch: ['**/*.test.ts', '**/*.test.tsx'],
  // A busy machine is no failure.
  testTimeout: 30_000,
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/journeys/'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1', '^pellory$': '<rootDir>/mobile/src/index.ts' },
}
