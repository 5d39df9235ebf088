/*
 * Holds the single Italian tagline inviting readers to join the discussion.
 */
import type {TranslationTable} from '@src/languages/types';

export const anonymousReportFooter = {
    logoTagline: 'Partecipa alla discussione.',
} satisfies TranslationTable['anonymousReportFooter'];
