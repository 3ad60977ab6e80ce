// The signs of the line tables: {B} is a letter's name, /b/ a sound, and the words of names.csv have their own IPA
import { readCsv } from '../csv.mjs'

const NAMES = new Map(readCsv(new URL('../names.csv', import.meta.url)).map(row => [row.word.toLowerCase(), row]))
const longestFirst = [...NAMES.keys()].sort((a, b) => b.length - a.length)
const KNOWN = new RegExp(`(?<![\\p{L}\\p{N}'-])(${longestFirst.join('|')})('s)?(?![\\p{L}\\p{N}'-])`, 'giu')
const LETTERS = Object.fromEntries(
  'eɪ bi si di i ɛf dʒi eɪtʃ aɪ dʒeɪ keɪ ɛl ɛm ɛn oʊ pi kju ɑɹ ɛs ti ju vi ˈdʌbəlju ɛks waɪ zi'
    .split(' ')
    .map((ipa, i) => [String.fromCharCode(65 + i), ipa]),
)
// alone, these sounds need a trace of breath or vowel
const ALONE = { b: 'bə̆', d: 'də̆', ɡ: 'ɡə̆', w: 'wə̆', p: 'pʰ', t: 'tʰ', k: 'kʰ' }

const SMALL = (
  'zero one two three four five six seven eight nine ten eleven twelve thirteen fourteen fifteen sixteen seventeen ' +
  'eighteen nineteen'
).split(' ')
const TENS = 'twenty thirty forty fifty sixty seventy eighty ninety'.split(' ')

function inWords(number, accent) {
  for (const [size, name] of [
    [1e6, 'million'],
    [1000, 'thousand'],
    [100, 'hundred'],
  ]) {
    const rest = number % size
    const and = accent === 'US' || rest > 99 ? '' : 'and '
    if (number >= size)
      return `${inWords(Math.floor(number / size), accent)} ${name}${rest ? ` ${and}${inWords(rest, accent)}` : ''}`
  }
  return SMALL[number] ?? TENS[Math.floor(number / 10) - 2] + (number % 10 ? `-${SMALL[number % 10]}` : '')
}

const readable = (text, accent) =>
  text
    .replaceAll('’', "'")
    .replace(/(?<=^| )"/g, '“')
    .replaceAll('"', '”')
    .replace(/\b(Mr|Mrs|Ms|Dr)\./g, '$1')
    .replace(/\d+/g, number => inWords(Number(number), accent))

/** the text with IPA between slashes for letter names and for the words of names.csv */
export function withIpa(text, accent) {
  const sound = text.match(/^\/(.)\/$/)?.[1]
  if (sound in ALONE) return `/${ALONE[sound]}/`
  const say = (_, word, s) => {
    const { ipa, uk } = NAMES.get(word.toLowerCase())
    return `/${(accent !== 'US' && uk) || ipa}${s ? 'z' : ''}/`
  }
  return text
    .replace(/\{(.)\}/g, (_, letter) => `/${LETTERS[letter]}/`)
    .split(/(\/[^/]+\/)/)
    .map(part => (part[0] === '/' ? part : part.replace(KNOWN, say)))
    .join('')
}

/** the same, with numbers in words and quotation marks that open and close */
export const spoken = (text, accent) => withIpa(readable(text, accent), accent)
