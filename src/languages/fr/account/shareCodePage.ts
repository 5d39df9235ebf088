/*
 * Supplies the French title and invitation for sharing a personal QR code or link.
 */
import type {TranslationTable} from '@src/languages/types';

export const shareCodePage = {
    subtitle: 'Invitez des membres à Tallivo en partageant votre code QR personnel ou votre lien de parrainage.',
    title: 'Votre code',
} satisfies TranslationTable['shareCodePage'];
