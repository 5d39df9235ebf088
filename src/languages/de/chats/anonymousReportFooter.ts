/*
 * German tagline inviting the reader to join the conversation.
 */
import type {TranslationTable} from '@src/languages/types';

export const anonymousReportFooter = {
    logoTagline: 'Reden Sie mit.',
} satisfies TranslationTable['anonymousReportFooter'];
