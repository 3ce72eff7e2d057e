import { readFileSync } from 'node:fs';

type Ring = readonly (readonly [longitude: number, latitude: number])[];

type Topology = {
  transform: { scale: [number, number]; translate: [number, number] };
  arcs: [number, number][][];
  objects: Record<string, { geometries: Shape[] }>;
};

type Shape = { id?: string; type: string; arcs: unknown };

const NORTH_AMERICA = ['124', '484'];

const ringsOf = (file: string, layer: string, isWanted: (shape: Shape) => boolean): Ring[] => {
  const topology = JSON.parse(readFileSync(require.resolve(file), 'utf8')) as Topology;
  const { scale, translate } = topology.transform;
  const lines = topology.arcs.map(arc => {
    let [x, y] = [0, 0];
    return arc.map(([dx, dy]): [number, number] => {
      [x, y] = [x + dx, y + dy];
      return [x * scale[0] + translate[0], y * scale[1] + translate[1]];
    });
  });
  // A negative index is the line of the neighbour, read backwards.
  const line = (index: number) => (index < 0 ? [...(lines[~index] ?? [])].reverse() : (lines[index] ?? []));
  const shapes = (topology.objects[layer]?.geometries ?? []).filter(isWanted);
  return shapes.flatMap(shape => {
    const polygons = (shape.type === 'Polygon' ? [shape.arcs] : shape.arcs) as number[][][];
    return polygons.flat().map(ring => ring.flatMap(line));
  });
};

let known: Ring[] | undefined;

/** Of the states, Canada and Mexico; read when the first map is drawn. */
export const borders = (): Ring[] =>
  (known ??= [
    ...ringsOf('world-atlas/countries-50m.json', 'countries', ({ id = '' }) => NORTH_AMERICA.includes(id)),
    ...ringsOf('us-atlas/states-10m.json', 'states', () => true),
  ]);

/** Of the whole world, 0 to 1 in both directions, as web maps cut it into tiles. */
export const onMap = (longitude: number, latitude: number): [number, number] => {
  const sine = Math.sin((Math.min(Math.max(latitude, -85), 85) * Math.PI) / 180);
  return [(longitude + 180) / 360, 0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI)];
};
