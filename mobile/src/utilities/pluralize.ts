export const pluralize = (count: number | undefined, singular: string, plural = `${singular}s`): string =>
  count === 1 ? singular : plural
