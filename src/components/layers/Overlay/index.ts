export {BaseOverlay as Overlay} from './BaseOverlay';
