export * from './line';
export * from './art';
