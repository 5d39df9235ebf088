/*
 * Holds the Spanish tagline inviting readers to join the conversation.
 */
import type {TranslationTable} from '@src/languages/types';

export const anonymousReportFooter = {
    logoTagline: 'Únete a la conversación.',
} satisfies TranslationTable['anonymousReportFooter'];
