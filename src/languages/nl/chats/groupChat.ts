/*
 * Dutch group chat texts: a default name built from displayName, and a warning that the last
 * member's departure closes access.
 */
import type {TranslationTable} from '@src/languages/types';

export const groupChat = {
    defaultReportName: ({displayName}) => `Groepschat van ${displayName}`,
    lastMemberTitle: 'Let op!',
    lastMemberWarning:
        'Je bent hier de laatste. Als je vertrekt, is deze chat voor geen enkel lid meer toegankelijk. Weet je zeker dat je wilt vertrekken?',
} satisfies TranslationTable['groupChat'];
