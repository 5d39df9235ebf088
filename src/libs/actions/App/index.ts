export {getLodexDataForOpenOrReconnect, openApp, reconnectApp} from './openApp';
