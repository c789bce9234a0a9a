export * from './emptyPictures';
export { EmptyList } from './EmptyList';
