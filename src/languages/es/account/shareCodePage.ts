/*
 * Provides the Spanish texts for sharing a personal QR code or invitation link.
 */
import type {TranslationTable} from '@src/languages/types';

export const shareCodePage = {
    subtitle: 'Invita a otras personas a Tallivo compartiendo tu código QR personal o tu enlace de invitación.',
    title: 'Tu código',
} satisfies TranslationTable['shareCodePage'];
