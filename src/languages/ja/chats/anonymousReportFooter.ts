/*
 * Gives the Japanese tagline that invites readers to join the conversation.
 */
import type {TranslationTable} from '@src/languages/types';

export const anonymousReportFooter = {
    logoTagline: '会話に参加しましょう。',
} satisfies TranslationTable['anonymousReportFooter'];
