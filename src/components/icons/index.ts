// Every icon under its name. Code that uses one or two imports their own file instead.
export * from './arrows';
export * from './careers';
export * from './equipment';
export * from './guilds';
export * from './header';
export * from './marks';
export * from './media';
export * from './menu';
export * from './person';
export * from './placeholders';
export * from './records';
export * from './share';
export * from './social';
export * from './tabs';
