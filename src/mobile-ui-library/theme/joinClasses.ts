import { twMerge } from 'tailwind-merge';

type Classes = string | false | null | undefined;

const alignments = /^text-(left|center|right|justify|start|end|wrap|nowrap|balance|pretty|ellipsis|clip)$/;
const sides = /^border-([xytblrse]|solid|dashed|dotted|double|hidden|none)(-|$)/;

/** What a class decides: its property where that is one alone, else the family that it may quarrel with. */
const decisionOf = (name: string) => {
  const variant = name.slice(0, name.lastIndexOf(':') + 1);
  const own = name.slice(variant.length).replace(/^-/, '');
  if (own.startsWith('text-')) {
    if (alignments.test(own)) return `${variant}alignment`;
    return variant + (own.startsWith('text-[') ? 'text size' : 'text colour');
  }
  if (/^border(-\d|-\[|$)/.test(own)) return `${variant}border width`;
  if (own.startsWith('border-') && !sides.test(own)) return `${variant}border colour`;
  const [family = ''] = own.match(/^[a-z]+/) ?? [];
  if (family === 'bg') return `${variant}background`;
  return `?${/^[pm][xytblrse]?$/.test(family) ? family.charAt(0) : family}`;
};

const joined = new Map<string, string>();

const join = (groups: string[]) => {
  const decided = new Map<string, number>();
  const kept: string[] = [];
  for (const [index, group] of [...groups.entries()].reverse()) {
    for (const name of group.split(' ').reverse()) {
      const decision = decisionOf(name);
      const by = decided.get(decision);
      const isDecided = by !== undefined && by !== index;
      if (isDecided && decision.startsWith('?')) return twMerge(groups);
      if (isDecided) continue;
      decided.set(decision, index);
      kept.push(name);
    }
  }
  return kept.reverse().join(' ');
};

/** Joins class lists; what a later one decides wins. The kit that knows all classes is only asked where they may quarrel. */
export const joinClasses = (...classes: Classes[]) => {
  const groups = classes.filter((group) => typeof group === 'string' && group !== '') as string[];
  const key = groups.join('|');
  const known = joined.get(key);
  if (known !== undefined) return known;
  const result = join(groups);
  joined.set(key, result);
  return result;
};
