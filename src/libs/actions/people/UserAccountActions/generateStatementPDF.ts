import {READ_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {read} from '@src/libs/server/API';
import {requestStates} from '@src/libs/server/API/requestStates';

/** Asks for the wallet's statement of a month ("202603"). Its address arrives among the record's `files`. */
export function generateStatementPDF(period: string) {
    read(
        READ_COMMANDS.GET_STATEMENT_PDF,
        {period},
        requestStates(LODEXKEYS.WALLET_STATEMENT, {
            optimistic: {isGenerating: true, files: {[period]: ''}},
            success: {isGenerating: false},
            failure: {isGenerating: false, files: {[period]: 'error'}},
        }),
    );
}
