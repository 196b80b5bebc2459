export const REGEX_INCLUDE_UPPERCASE = /[A-Z]/
export const REGEX_INCLUDE_LOWERCASE = /[a-z]/
export const REGEX_INCLUDE_LETTER = /[a-zA-Z]/
export const REGEX_INCLUDE_NUMBER = /\d/
export const REGEX_ONLY_NUMBERS = /^\d*$/
export const REGEX_ONLY_NUMBERS_AND_DECIMAL = /^-?(0|[1-9]\d*)(\.\d+)?$/
export const REGEX_MICROCHIP_VALIDATION = /^9[\dA-Za-z]*$/
export const REGEX_NAME_VALIDATION = /^[a-z ,\u2019'-]+$/i
export const REGEX_MOBILE_NUMBER_VALIDATION = /^(\+44|0044|0)(7)[1-9]\d{8}$/

const postcodes = [
  /^([a-zA-Z]\d\s?\d([a-zA-Z]{2}))$/,
  /^([a-pr-uwzyA-PR-UWZY]\d\d\s?\d([a-zA-Z]{2}))$/,
  /^([a-zA-Z][a-hk-yA-HK-Y]\d\s\d([a-zA-Z]{2}))$/,
  /^([a-zA-Z]{2}\d{1,2}\s?\d([a-zA-Z]{2}))$/,
  /^([a-zA-Z]{2}\d[a-zA-Z])$/,
  /^([a-zA-Z]{2}\d[a-zA-Z]\s?\d([a-zA-Z]{2}))$/,
  // The few districts of London that are one letter, a digit and a letter: E1W, N1C, N1P and W1A to W1W.
  /^(([eE]1[wW]|[nN]1[cCpP]|[wW]1[a-zA-Z])\s?\d([a-zA-Z]{2}))$/,
]
export const REGEX_UK_POSTCODE_VALIDATION = new RegExp(postcodes.map(({ source }) => source).join('|'))

/** 10 to 64 allowed characters of at least three kinds: digit, capital, small letter, special character. */
export const REGEX_PASSWORD_VALIDATION =
  /(?=^[A-Za-z "\d!@#$%^&*()_+={}[\]"|":',."/`~";<>-]{10,64}$)((?=.*\d)(?=.*[A-Z])(?=.*[a-z])|(?=.*\d)(?=.*[!@#$%^&*()_+={}[\]"|":',."/`~";<>-])(?=.*[a-z])|(?=.*[!@#$%^&*()_+={}[\]"|":',."/`~";<>-])(?=.*[A-Z])(?=.*[a-z])|(?=.*\d)(?=.*[A-Z])(?=.*[!@#$%^&*()_+={}[\]"|":',."/`~";<>-]))^.*/
