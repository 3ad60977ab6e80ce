// Code asks for a table by a file TABLE.g.cs with one enum in it. Only what stands between that enum's braces is ours.
import { readdirSync, readFileSync } from 'node:fs'
import { basename, join } from 'node:path'
import { fileURLToPath } from 'node:url'
import { forRow } from '../voice/programs.mjs'
import { writeIfChanged } from './tables.mjs'

const SOURCES = fileURLToPath(new URL('../../src', import.meta.url))
const ENUM = /^( *)(.*\benum \w+)\s*\{[^}]*\}/m

export function fillEnums(tables) {
  for (const name of readdirSync(SOURCES, { recursive: true }).filter(name => name.endsWith('.g.cs'))) {
    const file = join(SOURCES, name)
    const entries = tables.get(basename(name, '.g.cs'))
    writeIfChanged(
      file,
      forRow(`src/${name}`, () => filled(readFileSync(file, 'utf8'), entries)),
    )
  }
}

function filled(source, entries) {
  if (!entries) throw new Error('is named after no table of authoring/lines')
  if (!ENUM.test(source)) throw new Error('needs an enum to fill, such as "public enum Clips { }"')
  const body = ['// Filled in by authoring/lines/make.', ...entries.map(member)]
  return source.replace(ENUM, (_, indent, head) =>
    [head, '{', ...body.map(line => `    ${line}`), '}'].map(line => indent + line).join('\n'),
  )
}

function member({ name, value }) {
  if (!/^[A-Za-z_]\w*$/.test(name) || value === undefined)
    throw new Error(`cannot hold "${name}": a member needs a plain name and a value`)
  return `${name} = ${value},`
}
