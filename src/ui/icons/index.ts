export * from './markIcons';
export { SvgComponent } from './SvgComponent';
export { type IconRecord, svgList } from './svgList';
