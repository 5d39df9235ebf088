/*
 * German title and invitation text for sharing a personal QR code or link.
 */
import type {TranslationTable} from '@src/languages/types';

export const shareCodePage = {
    subtitle: 'Laden Sie Mitglieder zu Tallivo ein, indem Sie Ihren persönlichen QR-Code oder Einladungslink teilen.',
    title: 'Ihr Code',
} satisfies TranslationTable['shareCodePage'];
