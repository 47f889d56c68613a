import { Circle, Ellipse, G, Path, Rect } from '@/platform/svg';

/** One element of a vector drawing that the app holds as data. Its props are SVG attributes in camel case. */
export interface ArtworkNode {
  tag: 'Path' | 'G' | 'Circle' | 'Ellipse' | 'Rect';
  props: Record<string, string | number>;
  children?: ArtworkNode[];
}

/** A drawing with its own box: min x, min y, width, height. */
export interface Artwork {
  viewBox: number[];
  nodes: ArtworkNode[];
}

const elements = { Path, G, Circle, Ellipse, Rect };

/** Draws the nodes; `color` takes the place of every "currentColor". */
export const renderArtwork = (nodes: readonly ArtworkNode[], color?: string) =>
  nodes.map(({ tag, props, children }, index) => {
    const Element = elements[tag];
    return (
      <Element key={index} {...painted(props, color)}>
        {children && renderArtwork(children, color)}
      </Element>
    );
  });

function painted(props: ArtworkNode['props'], color?: string) {
  const fill = props.fill === 'currentColor';
  const stroke = props.stroke === 'currentColor';
  if (!color || !(fill || stroke)) return props;
  return { ...props, ...(fill && { fill: color }), ...(stroke && { stroke: color }) };
}
