/*
 * Polish names for the workspace approval modes, keyed by mode so that a stored mode can be turned
 * into its label.
 */
import type {TranslationTable} from '@src/languages/types';

export const workspaceApprovalModes = {
    advanced: 'Zatwierdzanie zaawansowane',
    billcom: 'Zatwierdzanie w Bill.com',
    dynamicExternal: 'Dynamiczne zatwierdzanie zewnętrzne',
    reportwise: 'Zatwierdzanie Reportwise',
    submitAndApprove: 'Prześlij i zatwierdź',
    submitAndClose: 'Prześlij i zamknij',
} satisfies TranslationTable['workspaceApprovalModes'];
