export * from '@shopify/flash-list';
