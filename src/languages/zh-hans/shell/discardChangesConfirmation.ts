/*
 * Chinese confirmation asking whether to abandon edits that have been made.
 */
import type {TranslationTable} from '@src/languages/types';

export const discardChangesConfirmation = {
    body: '您确定要放弃所做的更改吗？',
    confirmText: '放弃更改',
    title: '放弃更改？',
} satisfies TranslationTable['discardChangesConfirmation'];
