// Makes the icon font, its selection data and the code points for the app from one table: glyph name, source file.
import fs from 'node:fs';
import { Readable } from 'node:stream';
import svg2ttf from 'svg2ttf';
import { SVGIcons2SVGFontStream } from 'svgicons2svgfont';

const family = 'Meridane-v2';
const size = 1024;
const firstCode = 0xe800;

const table = Object.entries(JSON.parse(fs.readFileSync('assets/icons/glyphs.json', 'utf8')));
const glyphs = table.map(([name, source], position) => ({ name, source, code: firstCode + position }));

const font = new SVGIcons2SVGFontStream({
  fontName: family,
  normalize: true,
  fontHeight: size,
  descent: size / 16,
  centerVertically: true,
  log: () => {},
});
let svgFont = '';
font.on('data', (chunk) => {
  svgFont += chunk;
});
for (const { name, source, code } of glyphs) {
  const drawing = Readable.from([fs.readFileSync(`assets/icons/${source}`, 'utf8')]);
  drawing.metadata = { name, unicode: [String.fromCodePoint(code)] };
  font.write(drawing);
}
font.end();
await new Promise((resolve, reject) => font.on('end', resolve).on('error', reject));

const outlines = new Map(
  [...svgFont.matchAll(/<glyph glyph-name="([^"]+)"[^>]*? d="([^"]+)"/gs)].map(([, name, path]) => [
    name,
    path,
  ]),
);
const record = ({ name, code }, position) => {
  const path = outlines.get(name);
  if (!path) throw new Error(`The drawing of ${name} has no filled outline`);
  return {
    icon: {
      paths: [path],
      attrs: [],
      isMulticolor: false,
      isMulticolor2: false,
      tags: [name],
      defaultCode: code,
      grid: 0,
    },
    attrs: [],
    properties: { id: position + 1, order: position + 137, ligatures: '', prevSize: 24, code, name },
    setIdx: 0,
    setId: 0,
    iconIdx: position,
  };
};
const selection = {
  IcoMoonType: 'selection',
  icons: glyphs.map(record),
  height: size,
  metadata: { name: family },
  preferences: {
    showGlyphs: true,
    showCodes: true,
    showSVGs: true,
    fontPref: {
      prefix: 'icon-',
      metadata: { fontFamily: family, majorVersion: 1, minorVersion: 0 },
      metrics: { emSize: size, baseline: 6.25, whitespace: 50 },
    },
    imagePref: { prefix: 'icon-', classSelector: '.icon' },
    historySize: 50,
    gridSize: 16,
  },
};

// The same bytes from the same drawings: no time of making inside.
fs.writeFileSync(`assets/fonts/${family}.ttf`, svg2ttf(svgFont, { ts: 0, version: 'Version 1.0' }).buffer);
fs.writeFileSync(`assets/fonts/${family}.selection.json`, `${JSON.stringify(selection)}\n`);
fs.writeFileSync(
  'src/mobile-ui-library/icon/glyphCodes.generated.json',
  `${JSON.stringify(Object.fromEntries(glyphs.map(({ name, code }) => [name, code])), null, 2)}\n`,
);
console.log(`${glyphs.length} glyphs`);
