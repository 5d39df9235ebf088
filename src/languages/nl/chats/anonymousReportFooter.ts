/*
 * Dutch tagline inviting a reader to join the conversation.
 */
import type {TranslationTable} from '@src/languages/types';

export const anonymousReportFooter = {
    logoTagline: 'Praat mee.',
} satisfies TranslationTable['anonymousReportFooter'];
