export {QRShare} from './QRShare';
export type {QRShareHandle, QRShareProps} from './QRShare';
export {QRShareWithDownload} from './QRShareWithDownload';
export type {QRShareWithDownloadHandle} from './QRShareWithDownload';
