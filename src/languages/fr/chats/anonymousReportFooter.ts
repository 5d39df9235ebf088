/*
 * French tagline inviting the reader to join the discussion.
 */
import type {TranslationTable} from '@src/languages/types';

export const anonymousReportFooter = {
    logoTagline: 'Rejoignez la discussion.',
} satisfies TranslationTable['anonymousReportFooter'];
