// Makes the app's drawing components from the SVG sources in assets/drawings, each with the parts it uses.
import { execFileSync } from 'node:child_process';
import fs from 'node:fs';
import path from 'node:path';

const sources = 'assets/drawings';
const folders = {
  parts: () => 'src/sites/icons/parts',
  shared: () => 'src/sites/icons/drawings',
  olvane: () => 'src/sites/olvane/drawings',
  logos: (name) => `src/sites/${name.toLowerCase()}`,
};

const toProp = ([, name, value], id) => {
  const prop = name.replace(/-(\w)/g, (_, letter) => letter.toUpperCase());
  if (name === 'id') return `id="${id}-${value}"`;
  if (value.startsWith('url(#')) return `${prop}="url(#${id}-${value.slice(5)}"`;
  return /^-?[\d.]+$/.test(value) ? `${prop}={${Number(value)}}` : `${prop}="${value}"`;
};

const toComponent = (folder, file) => {
  const name = path.basename(file, '.svg');
  const source = fs
    .readFileSync(path.join(sources, folder, file), 'utf8')
    .replace(/<title>.*?<\/title>|<!--.*?-->/gs, '');
  const isPart = folder === 'parts';
  const component = folder === 'logos' ? `${name}Logo` : name;
  // On the web all drawings share one page, so an id carries the drawing's name.
  const id = `${folder}-${name}`;
  const elements = new Set();
  const parts = new Set();

  const toElement = (_, slash, tag, attributes, end) => {
    const all = [...attributes.matchAll(/([\w-]+)="([^"]*)"/g)];
    const props = (list) => list.map((attribute) => ` ${toProp(attribute, id)}`).join('');
    if (tag === 'use') {
      const part = all.find(([, key]) => key === 'href')[2].split('#')[1];
      const placed = props(all.filter(([, key]) => key !== 'href'));
      parts.add(part);
      if (!placed) return `<${part} />`;
      elements.add('G');
      return `<G${placed}><${part} /></G>`;
    }
    const element = tag[0].toUpperCase() + tag.slice(1);
    elements.add(element);
    return `<${slash}${element}${props(all)}${end}>`;
  };
  const [, root, content] = source.match(/<svg([^>]*)>(.*)<\/svg>/s);
  const inside = isPart ? content.match(/<g id="\w+">(.*)<\/g>/s)[1] : content;
  const drawn = inside.replace(/<(\/?)(\w+)([^>]*?)(\/?)>/g, toElement);

  const attribute = (key) => root.match(new RegExp(` ${key}="([^"]*)"`))?.[1];
  const size = attribute('height') ? ` naturalHeight={${attribute('height')}}` : '';
  const color = attribute('fill') ? ` ownColor="${attribute('fill')}"` : '';
  const text = [
    `// Made by scripts/drawings.mjs from ${sources}/${folder}/${file}: change it there.`,
    `import { ${[...elements].sort().join(', ')} } from 'react-native-svg';`,
    ...(isPart
      ? []
      : [
          `import { Canvas } from '@/sites/icons/Canvas';`,
          `import type { DrawingProps } from '@/sites/icons/Drawing';`,
        ]),
    ...[...parts].sort().map((part) => `import { ${part} } from '@/sites/icons/parts/${part}';`),
    '',
    isPart
      ? `export const ${component} = () => (<>${drawn}</>);`
      : `export const ${component} = (props: DrawingProps) => (
          <Canvas viewBox="${attribute('viewBox')}"${size}${color} {...props}>${drawn}</Canvas>);`,
  ];
  const target = path.join(folders[folder](name), `${component}.tsx`);
  fs.mkdirSync(path.dirname(target), { recursive: true });
  fs.writeFileSync(target, `${text.join('\n')}\n`);
  return target;
};

const made = Object.keys(folders).flatMap((folder) =>
  fs
    .readdirSync(path.join(sources, folder))
    .filter((file) => file.endsWith('.svg'))
    .map((file) => toComponent(folder, file)),
);
execFileSync('npx', ['biome', 'check', '--write', '--log-level=error', ...made], { stdio: 'inherit' });
console.log(`${made.length} drawings`);
