import { readFileSync, writeFileSync } from 'node:fs'

/** The rows of a table as objects, by the names in its first line. */
export function readCsv(file) {
  const [names, ...rows] = parse(readFileSync(file, 'utf8'))
  const overlong = rows.find(row => row.length > names.length)
  if (overlong) throw new Error(`${file}: a cell with a comma needs quotation marks in the row ${overlong}`)
  return rows.map(row => Object.fromEntries(names.map((name, i) => [name, row[i] ?? ''])))
}

export function writeCsv(file, rows) {
  const cell = text => (/[",\n]/.test(text) ? `"${text.replaceAll('"', '""')}"` : text)
  const lines = [Object.keys(rows[0]), ...rows.map(Object.values)]
  writeFileSync(file, lines.map(cells => `${cells.map(cell).join(',')}\n`).join(''))
}

function parse(text) {
  const rows = [[]]
  for (const [, quoted, plain, end] of text.matchAll(/(?:"((?:[^"]|"")*)"|([^,\r\n]*))(,|\r?\n|$)/g)) {
    rows.at(-1).push(quoted?.replaceAll('""', '"') ?? plain)
    if (end !== ',') rows.push([])
  }
  return rows.filter(row => row.length > 1 || row[0])
}
