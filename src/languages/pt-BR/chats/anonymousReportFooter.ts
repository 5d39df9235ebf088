/*
 * Supplies the Portuguese tagline that invites a reader into the conversation.
 */
import type {TranslationTable} from '@src/languages/types';

export const anonymousReportFooter = {
    logoTagline: 'Participe da conversa.',
} satisfies TranslationTable['anonymousReportFooter'];
