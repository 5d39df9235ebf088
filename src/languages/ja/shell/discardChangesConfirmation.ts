/*
 * Japanese wording that asks for confirmation before unsaved changes are thrown away.
 */
import type {TranslationTable} from '@src/languages/types';

export const discardChangesConfirmation = {
    body: '変更内容を破棄してもよろしいですか？',
    confirmText: '変更を破棄',
    title: '変更を破棄しますか？',
} satisfies TranslationTable['discardChangesConfirmation'];
