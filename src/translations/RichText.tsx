import {
  type ComponentType,
  cloneElement,
  Fragment,
  isValidElement,
  type ReactElement,
  type ReactNode,
} from 'react';
import { fillIn, getRawText } from './i18n';
import { splitTags } from './splitTags';

type TagComponent = ComponentType<{ children?: ReactNode }> | ReactElement<{ children?: ReactNode }>;

type Props = {
  /** What draws each tag. A tag that isn't named here shows its inner text. */
  components: Record<string, TagComponent>;
} & (
  | { i18nKey: string; values?: Record<string, unknown>; text?: undefined }
  /** A text from outside the table: only the tags named in `components` count, nothing is filled in. */
  | { text: string; i18nKey?: undefined; values?: undefined }
);

const draw = (component: TagComponent | undefined, inner: string) => {
  if (!component) return inner;
  const children = inner || undefined;
  if (isValidElement(component)) return children ? cloneElement(component, undefined, children) : component;
  const Component = component as ComponentType<{ children?: ReactNode }>;
  return <Component>{children}</Component>;
};

/** Some texts set their paragraphs apart by signs that screens don't show. */
const paragraphMark = / *\r *(?:\r *)?| {3,}/g;

/**
 * A text with tags, to stand inside a text component. Tags are found before values are filled in,
 * so that nobody's name can bring bold words or links of its own.
 */
export const RichText = ({ components, i18nKey, values, text }: Props) => {
  const runs =
    i18nKey === undefined
      ? splitTags(text, Object.keys(components))
      : splitTags(getRawText(i18nKey, values).replace(paragraphMark, '\n\n')).map((run) => ({
          ...run,
          text: fillIn(run.text, values),
        }));
  return runs.map((run, index) => (
    <Fragment key={index}>{run.tag ? draw(components[run.tag], run.text) : run.text}</Fragment>
  ));
};
