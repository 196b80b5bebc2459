const decode = (text: string) => {
  try {
    return decodeURIComponent(text)
  } catch {
    return text
  }
}

/** What a category's path names, and how deep below its department it stands. */
export const readSlug = (slug: string) => {
  const entity = decode(slug.slice(slug.lastIndexOf('/') + 1))
  return {
    entity,
    encodedEntity: encodeURI(entity),
    // The path may be written with a leading "/".
    categoryDepth: slug.replace(/^\/+/, '').split('/').length - 1,
  }
}

/** "puppy2-food" as "Puppy 2 Food". */
export const startCase = (text: string) =>
  (
    text
      .toLowerCase()
      .replace(/['’]/g, '')
      .match(/\p{L}+|\d+/gu) ?? []
  )
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ')
