/*
 * Chinese labels and a short explanation for setting a room's description.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportDescriptionPage = {
    explainerText: '为房间设置自定义描述。',
    roomDescription: '房间描述',
    roomDescriptionOptional: '房间描述（可选）',
} satisfies TranslationTable['reportDescriptionPage'];
