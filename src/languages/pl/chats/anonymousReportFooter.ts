import type {TranslationTable} from '@src/languages/types';

export const anonymousReportFooter = {
    logoTagline: 'Dołącz do dyskusji.',
} satisfies TranslationTable['anonymousReportFooter'];
