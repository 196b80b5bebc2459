// The one door to the design system. Names exported here by hand win over those of the package below.
export * from 'pellory'
