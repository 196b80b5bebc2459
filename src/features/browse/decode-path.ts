/**
 * A content path as results screens take it. An escaped "-" stays escaped: within a filter a bare one would end
 * the option.
 */
export const decodePath = (path: string) => decodeURI(path.replace(/%(?=2d)/gi, '%25'))
