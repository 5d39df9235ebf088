/*
 * Holds the Japanese labels for setting a room description, checked against the shared translation
 * type.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportDescriptionPage = {
    explainerText: 'ルームの説明を設定します。',
    roomDescription: 'ルームの説明',
    roomDescriptionOptional: 'ルームの説明（任意）',
} satisfies TranslationTable['reportDescriptionPage'];
