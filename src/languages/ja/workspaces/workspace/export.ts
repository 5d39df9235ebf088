/*
 * Japanese heading and explanation for reports that cannot be exported yet.
 */
import type {TranslationTable} from '@src/languages/types';

export const exportTexts = {
    notReadyDescription:
        '下書きまたは承認待ちの経費報告書は、会計システムにエクスポートできません。エクスポートする前に、これらの経費を承認するか支払ってください。',
    notReadyHeading: 'まだエクスポートできません',
} satisfies TranslationTable['workspace']['export'];
