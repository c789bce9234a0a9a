export * from './markIcons';
export { SvgIcon } from './SvgIcon';
export { type IconRecord, svgList } from './svgList';
