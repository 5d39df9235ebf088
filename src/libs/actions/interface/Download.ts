import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';

const {DOWNLOAD} = LODEXKEYS.DARUZUZION;

/** Marks a file as on its way to this computer, so that nobody fetches it twice. */
export function setDownload(sourceID: string, isDownloading: boolean): Promise<void> {
    return Lodex.merge(`${DOWNLOAD}${sourceID}`, {isDownloading});
}

/** No download outlives the client that began it. */
export function clearDownloads(): Promise<void> {
    return Lodex.setDaruzuzion(DOWNLOAD, {});
}
