import './lostRows';

export * from '@shopify/flash-list';
