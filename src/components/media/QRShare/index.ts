export {QRShare} from './QRShare';
export {QRShareWithDownload} from './QRShareWithDownload';
export type {QRShareWithDownloadHandle} from './QRShareWithDownload';
