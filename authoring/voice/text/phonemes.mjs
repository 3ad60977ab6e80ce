// A line of the tables -> the phoneme letters that the speech model reads
import { readCsv } from '../csv.mjs'
import { fromIpa } from './ipa.mjs'
import { spoken } from './spoken.mjs'
import { linkR, lookUp } from './words.mjs'

const PIECES = /\/([^/]+)\/|([\p{L}\p{N}]+(?:['-][\p{L}\p{N}]+)*(?:(?<=s)')?)|[^]/gu
const VOWEL = '[AIOQWYaiuæɑɒɔəɛɜɪʊʌɐᵻ]'
const PAUSE = '[.,!?…;—]'
const toPause = new RegExp(`^[ ”]*${PAUSE}`)
const toVowel = new RegExp(`^ [ˈˌ]?${VOWEL}`)

// words with two readings: ~ stands for the word in a regular expression
const READINGS = readCsv(new URL('dictionary/readings.csv', import.meta.url)).map(({ word, where, ...said }) => {
  const [before, after] = where.split('~')
  return {
    word,
    said,
    before: new RegExp(`(?<![\\p{L}'])${before}$`, 'iu'),
    after: new RegExp(`^${after}(?![\\p{L}'])`, 'iu'),
  }
})
// what stands around a word that is surely a verb
const DOER = /(?<![\p{L}'])(to|let's|please|now|then|i|you|we|they|can|could|will|would|must|should|don't|didn't) $/iu
const START = /(^|[.!?…“] *)$/
const OBJECT = /^ (the|an?|your|my|his|her|its|our|it|them|this|that|these|those)\b/

function reading(word, before, after, next, accent) {
  const special = READINGS.find(row => row.word === word && row.before.test(before) && row.after.test(after))
  if (special) return special.said[accent]
  const { usual, verb, end, vowel } = lookUp(word, accent)
  if (verb && (DOER.test(before) || (START.test(before) && OBJECT.test(after)))) return verb
  if (end && toPause.test(next)) return end
  return toVowel.test(next) ? (vowel ?? linkR(word, usual)) : usual
}

function fromSlashes(ipa, accent) {
  const letters = fromIpa(ipa, accent)
  if (/^ð(ɛɹ|eə)$/.test(ipa)) return letters.replace('ˈ', '') // they're
  const stressed = letters.replace(new RegExp(`ˈ(?!${VOWEL})`, 'g'), '')
  // names are written in American
  return accent === 'UK' ? stressed.replace(/(?<=ˈ[iuɑɔɜ])(?!ː)/g, 'ː') : stressed
}

const PHRASE = new RegExp(`[^.,!?…:;—“”]+(?=”?${PAUSE})`, 'g')
const LIGHT = /ˌ(?!.*ˌ)/
const LAST = new RegExp(`${VOWEL}(?=[^ ]*( ɪt)?$)`)
const FIRST_WORD = /(?<=(?:^|[.!?“]) *)[^ .,!?…:;—“”]+|(?<= )I(?= )/g

/** gives every phrase an accent, and at least a light one to "I" and to the first word of a sentence */
function accented(said, isFragment) {
  const phrases = said.replace(PHRASE, phrase =>
    phrase.includes('ˈ') ? phrase : LIGHT.test(phrase) ? phrase.replace(LIGHT, 'ˈ') : phrase.replace(LAST, 'ˈ$&'),
  )
  if (isFragment) return phrases
  return phrases.replace(FIRST_WORD, word =>
    /[ˈˌəɐ]|^(ði|ɪn)$/.test(word) ? word : word.replace(new RegExp(VOWEL), 'ˌ$&'),
  )
}

/** `text` as in the table of lines; `accent` is US, UK or AUS */
export function phonemes(text, accent) {
  // Australian lines come wholly in IPA
  const spelling = accent === 'US' ? 'US' : 'UK'
  const line = spoken(text, spelling)
  // a word alone is a whole sentence
  if (/^[\p{L}']+$/u.test(line)) return phonemes(`${line}.`, accent).slice(0, -1)
  let said = ''
  for (const { 0: piece, 1: ipa, 2: word, index } of [...line.matchAll(PIECES)].reverse()) {
    const before = line.slice(0, index)
    const after = line.slice(index + piece.length)
    said =
      (ipa ? fromSlashes(ipa, accent) : word ? reading(word.toLowerCase(), before, after, said, spelling) : piece) +
      said
  }
  return accented(said, /^\p{Ll}/u.test(line))
}
