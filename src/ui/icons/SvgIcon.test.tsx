/** @jest-environment jsdom */
import { render } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { SvgIcon } from './SvgIcon';
import { svgList } from './svgList';

const draw = (props: ComponentProps<typeof SvgIcon>) => {
  const svg = render(<SvgIcon {...props} />).container.querySelector('svg');
  const paths = [...(svg?.querySelectorAll('path') ?? [])];
  return {
    width: svg?.getAttribute('width'),
    height: svg?.getAttribute('height'),
    viewBox: svg?.getAttribute('viewBox'),
    fills: paths.map((path) => path.getAttribute('fill')),
  };
};

test('an icon takes its own box and colour, or a square and the colour that it is given', () => {
  const { minusIcon } = svgList;
  expect(draw({ url: minusIcon, size: 0, color: '' })).toEqual({
    width: '14',
    height: '2',
    viewBox: '0 0 14 2',
    fills: ['white'],
  });
  expect(draw({ url: { ...minusIcon, s: 'M0 0h1' }, size: 24, color: '#123456' })).toEqual({
    width: '24',
    height: '24',
    viewBox: '0 0 14 2',
    fills: ['#123456', '#123456'],
  });
});
