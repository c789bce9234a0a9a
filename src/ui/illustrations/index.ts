export * from './emptyPictures';
export { ListNoItems } from './ListNoItems';
