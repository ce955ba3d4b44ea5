import { readdirSync } from 'node:fs';
import { render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Svg } from '@/platform/svg';

const names = readdirSync(__dirname)
  .filter((file) => file.endsWith('.tsx') && !file.endsWith('.test.tsx'))
  .map((file) => file.replace('.tsx', ''));

test.each(names)('%s takes the size its caller asks for', (name) => {
  const complaint = jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const Drawing: ComponentType<object> = require(`./${name}`)[name];

  const view = render(<Drawing {...{ width: 71, height: 53, playing: false }} />);

  expect(view.UNSAFE_getAllByType(Svg)[0]?.props).toMatchObject({ width: 71, height: 53 });
  expect(complaint).not.toHaveBeenCalled();
});
