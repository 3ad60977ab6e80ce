import { readCsv } from './csv.mjs'
import { isEffect } from './speech/effects.mjs'

// small changes to how a speaker talks; `swing` is the liveliness of the melody
const MOODS = {
  warm: {},
  calm: { speed: 0.96, swing: 0.9 },
  curious: { pitch: 1.01, swing: 1.1 },
  excited: { speed: 1.04, pitch: 1.03, swing: 1.15 },
  proud: { speed: 0.98, swing: 1.05 },
  surprised: { speed: 1.02, pitch: 1.03, swing: 1.2 },
  sleepy: { speed: 0.88, pitch: 0.98, swing: 0.8 },
  whisper: { speed: 1.05 },
}
const WHISPERING = 'af_nicole'

const CAST = new Map(readCsv(new URL('casting.csv', import.meta.url)).map(role => [role.speaker, role]))

export const roleOf = speaker => CAST.get(speaker) ?? fail(`is spoken by "${speaker}", who has no row in casting.csv`)

export const accentOf = ({ speaker, voice }) => (speaker.endsWith(' AUS') ? 'AUS' : voice.startsWith('b') ? 'UK' : 'US')

/** how a speaker sounds in a mood */
export function sound({ speaker, voice, speed, pitch, effect }, mood = 'warm') {
  const change = {
    speed: 1,
    pitch: 1,
    swing: 1,
    ...(MOODS[mood] ?? fail(`has the mood "${mood}"; there are ${Object.keys(MOODS).join(', ')}`)),
  }
  if (!isEffect(effect)) fail(`is spoken by ${speaker}, whose effect "${effect}" in casting.csv does not exist`)
  const round = value => Math.round(value * 1000) / 1000
  return {
    voice: mood === 'whisper' ? whispering(mixed(voice)) : mixed(voice),
    speed: round(speed * change.speed),
    pitch: round(pitch * change.pitch),
    swing: change.swing,
    effect,
  }
}

/** the shares of a voice or of a mix such as "am_puck*0.6+af_jessica*0.4" */
function mixed(voice) {
  const parts = voice.split('+').map(part => part.split('*'))
  const whole = parts.reduce((sum, [, share = 1]) => sum + Number(share), 0)
  return Object.fromEntries(parts.map(([name, share = 1]) => [name, share / whole]))
}

function whispering(voice) {
  if (WHISPERING in voice) return voice
  const man = Object.keys(voice)[0][1] === 'm'
  const breath = man ? 0.3 : 0.5 // more would make a man sound like a woman
  const quieter = Object.entries(voice).map(([name, share]) => [name, share * (1 - breath)])
  return Object.fromEntries([...quieter, [WHISPERING, breath]])
}

function fail(message) {
  throw new Error(message)
}
