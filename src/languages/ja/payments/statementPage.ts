/*
 * Japanese wording for a monthly statement with opening and closing balances.
 */
import type {TranslationTable} from '@src/languages/types';

export const statementPage = {
    closingBalance: '期末残高',
    // The name comes first in these entries because the Japanese particle after it shows the
    // direction of the money.
    funded: ({name}) => `${name}から引き落とし`,
    noMovements: 'この月の入出金はありません。',
    openingBalance: '期首残高',
    paid: ({name}) => `${name}への支払い`,
    received: ({name}) => `${name}からの入金`,
    title: '明細書',
    transferred: ({name}) => `${name}への振込`,
} satisfies TranslationTable['statementPage'];
