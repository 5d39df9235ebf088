import Lodex, {mergeUpdate} from '@lodex';
import type {TranslationPath} from '@src/languages/types';
import {WINDOW_KEYS} from '@src/libs/store/windowKeys';
import type {LodexData} from '@src/types/lodex/Request';

const {IMPORTED_SPREADSHEET} = WINDOW_KEYS;

/** Another file may be there by the time that the answer comes, so the verdict names its own. */
function showDialog(titleKey: TranslationPath, promptKey: TranslationPath, promptKeyParams?: Record<string, number>) {
    const importFinalModal = {titleKey, promptKey, promptKeyParams, fileURI: Lodex.getCached(IMPORTED_SPREADSHEET)?.fileURI};
    return [mergeUpdate(IMPORTED_SPREADSHEET, {shouldFinalModalBeOpened: true, importFinalModal})];
}

export const buildImportFailure = () => showDialog('spreadsheet.importFailedTitle', 'spreadsheet.importFailedDescription');

/** An import shows nothing until the service has answered; then a dialog tells how it went. */
export function buildImportResult(promptKey: TranslationPath, counts?: Record<string, number>): LodexData {
    return {successData: showDialog('spreadsheet.importSuccessfulTitle', promptKey, counts), failureData: buildImportFailure()};
}

/** A row of a sheet of categories or tags. */
export interface ImportedCode {
    name: string;
    enabled: boolean;
    'GL Code'?: string;
}
