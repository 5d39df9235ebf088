/**
 * Puts loaders for the measuring modules on window, each module fetched on first call.
 */
const bench = {
    store: () => import('./store'),
    translations: () => import('./translations'),
    markup: () => import('./markup'),
    controls: () => import('./controls'),
};
const benchWindow = Object.assign(window, {bench});

export type BenchWindow = typeof benchWindow;
