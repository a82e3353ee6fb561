export * from './screen';
export * from './modules';
export * from './people';
export * from './periods';
export * from './videos';
