import { run } from '../programs.mjs'

const QUALITY = { short: 2, long: 1 } // words lose their consonants first
const SHORT = 1.5

const pipe = (program, input, options) => run(program, ['-Q', ...options.split(' '), '-o', '-', '-'], input)

/** Samples as an Ogg Vorbis file; the same samples always give the same bytes. */
export function encode(samples, rate, comment) {
  const quality = samples.length < SHORT * rate ? QUALITY.short : QUALITY.long
  const pcm = Int16Array.from(samples, sample => Math.round(sample * 32767))
  return pipe('oggenc', Buffer.from(pcm.buffer), `-r -B 16 -C 1 -R ${rate} -q ${quality} -s 0 -c ${comment}`)
}

// the value halfway between two samples, which may lie above both
const HALFWAY = Array.from({ length: 16 }, (_, i) => {
  const away = Math.PI * (i - 7.5)
  return (Math.sin(away) / away) * Math.cos(away / 16) ** 2
})

/** the highest peak that a player makes of the file, in decibels */
export function peak(bytes) {
  const pcm = pipe('oggdec', bytes, '-R')
  const samples = new Int16Array(pcm.buffer, pcm.byteOffset, pcm.length / 2)
  const highest = samples.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0)
  let between = highest
  for (let i = 7; i < samples.length - 8; i++)
    if (Math.abs(samples[i]) > highest / 2)
      between = Math.max(between, Math.abs(HALFWAY.reduce((sum, weight, j) => sum + weight * samples[i - 7 + j], 0)))
  return 20 * Math.log10(between / 32767)
}
