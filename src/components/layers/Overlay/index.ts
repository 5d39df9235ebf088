export {BaseOverlay as Overlay} from './BaseOverlay';
export type {OverlayProps} from './BaseOverlay';
