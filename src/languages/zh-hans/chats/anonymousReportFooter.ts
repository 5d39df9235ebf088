/*
 * Holds a single Chinese tagline that invites the reader to join the discussion.
 */
import type {TranslationTable} from '@src/languages/types';

export const anonymousReportFooter = {
    logoTagline: '加入讨论。',
} satisfies TranslationTable['anonymousReportFooter'];
