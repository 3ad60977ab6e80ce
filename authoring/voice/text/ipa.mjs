// IPA -> phoneme letters of the speech model, spelled like the dictionaries it learned from

const SHARED = { eɪ: 'A', aɪ: 'I', aʊ: 'W', ɔɪ: 'Y', tʃ: 'ʧ', dʒ: 'ʤ' }
const BRITISH = { ...SHARED, əʊ: 'Q', oʊ: 'Q', eə: 'ɛː', e: 'ɛ', æ: 'a', ɝ: 'ɜː', ɚ: 'ə' }
const SIGNS = {
  US: { ...SHARED, oʊ: 'O', ɝ: 'ɜɹ', ɚ: 'əɹ' },
  UK: BRITISH,
  // the model has no Australian voice: the nearest British vowels
  AUS: {
    ...BRITISH,
    æɪ: 'A',
    ɑe: 'ɑɪ',
    əʉ: 'Q',
    æɔ: 'W',
    oɪ: 'Y',
    ʉ: 'u',
    ɐː: 'ɑː',
    ɐ: 'ʌ',
    ɔ: 'ɒ',
    oː: 'ɔː',
    eː: 'ɛː',
  },
}

// V stands for all vowels
const rule = (pattern, letters) => [new RegExp(pattern.replaceAll('V', 'AIOQWYaiuæɑɒɔəɛɜɪʊʌ'), 'g'), letters]
const STRESS = rule('([ˈˌ])([^Vˈˌ ]*)(?=[V])', '$2$1') // the mark stands right before the vowel
const APPLE = rule('(?<=[^Vɹwjː])əl(?![Vˈ])', 'ᵊl')
const ALONE = rule('ˈə', 'ˈʌ') // li-on: the model knows no stressed ə
const BRITISH_RULES = [
  STRESS,
  ALONE,
  APPLE,
  rule('(?<=[bdfɡkpstvzʃʒʤ])ən(?![Vˈ])', 'ᵊn'), // garden
  rule('i(?=ˈ?[V])', 'ɪ'), // radio
]
const RULES = {
  US: [
    STRESS,
    rule('ˈə(?=ɹ(?![V]))', 'ˈɜ'), // ba-ker
    ALONE,
    APPLE,
    rule('(?<=[Vɹ])t(?=ᵊl|ə(?!n)|i|O(?![^ ]))', 'T'), // water
    rule('(?<=[dstz])ən(?![Vˈ])', 'ᵊn'),
    rule('(?<=ˈ[V][^ˌ ]*[^Vˈˌ ])(?=[AIWYæɑɔɛʌʊ]|[Oiu][^V ]+(?![^ ]))', 'ˌ'), // toothbrush
  ],
  UK: BRITISH_RULES,
  AUS: BRITISH_RULES,
}

/** hold is 'long' or 'short' for a letter sound, and empty for words and their parts */
export function fromIpa(ipa, accent = 'US', hold = '') {
  const signs = SIGNS[accent]
  const longestFirst = Object.keys(signs).sort((a, b) => b.length - a.length)
  const spelled = ipa.replace(/[\u0306ʰ]/g, '').replace(new RegExp(longestFirst.join('|'), 'g'), sign => signs[sign])
  const stressed = hold || /[ˈˌ ]/.test(spelled) ? spelled : 'ˈ' + spelled
  return RULES[accent].reduce((letters, [pattern, better]) => letters.replace(pattern, better), stressed)
}
