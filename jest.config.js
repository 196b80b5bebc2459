module.exports = {
  preset: 'jest-expo/web',
  setupFiles: ['<rootDir>/jest.setup.js'],
  testMatch: ['**/*.test.ts', '**/*.test.tsx'],
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/journeys/'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1', '^pellory$': '<rootDir>/mobile/src/index.ts' },
}
