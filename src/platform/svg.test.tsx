import { render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import * as shapes from 'react-native-svg';
import * as ours from './svg';

const look = {
  fill: '#2b2ba0',
  stroke: 'none',
  strokeWidth: 2,
  opacity: 0.5,
  transform: 'rotate(-5 180 128)',
};

test.each([
  ['Circle', { cx: 4, r: 2, ...look }],
  ['Ellipse', { cx: 4, cy: 2, rx: 3, ry: 1, ...look }],
  ['G', look],
  ['Line', { x1: 1, y1: 2, x2: 3, y2: 4, stroke: 'red', strokeLinecap: 'round' }],
  ['Path', { d: 'M1 2h3', ...look, strokeDasharray: [2, 1] }],
  ['Path', { d: 'M1 2h3', transform: 'translate(4 -2) scale(.5) rotate(30)' }],
  ['Path', { d: 'M1 2h3', transform: 'translate(4) scale(2, -1) skewX(10)' }],
  ['Polygon', { points: '1,2 3,4 5,6', ...look }],
  ['Rect', { x: 1, y: 2, width: 3, height: 4, rx: 1, ...look }],
  ['Svg', { width: 24, height: 24, viewBox: '0 0 24 24', fill: 'none', style: { margin: 4 } }],
] as const)('%s gives the phone what the package gives it', (name, props) => {
  const draw = (from: object) => {
    const Shape = (from as Record<string, ComponentType<object>>)[name] as ComponentType<object>;
    return render(<Shape {...props} />).toJSON();
  };
  // Both work out a transform's matrix, and may differ in its last digits.
  const rounded = (from: object) =>
    JSON.parse(
      JSON.stringify(draw(from), (_, value) => (typeof value === 'number' ? +value.toFixed(9) : value)),
    );
  expect(rounded(ours)).toEqual(rounded(shapes));
});

function Eyes({ Circle }: Pick<typeof ours, 'Circle'>) {
  return [1, 2].map((x) => <Circle key={x} cx={x} r={1} />);
}

test('draws the shapes, the groups and the components in a drawing', () => {
  const draw = ({ Svg, G, Path, Circle }: Pick<typeof ours, 'Svg' | 'G' | 'Path' | 'Circle'>) =>
    render(
      <Svg viewBox="0 0 24 24">
        <Path d="M1 2h3" />
        {null}
        <G fill="red">
          <Path d="M1 2h3" />
          <Eyes Circle={Circle} />
        </G>
        {[3, 4].map((x) => (
          <Circle key={x} cx={x} r={x} />
        ))}
      </Svg>,
    ).toJSON();
  expect(JSON.stringify(draw(ours))).toBe(JSON.stringify(draw(shapes as unknown as typeof ours)));
});
