/*
 * Supplies the Dutch wording for a version that must be updated before use. Installing applies to
 * mobile and desktop, while web users are told to refresh the browser.
 */
import type {TranslationTable} from '@src/languages/types';

export const updateRequiredView = {
    newAppNotAvailable: 'De nieuwe Tallivo-app is niet langer beschikbaar.',
    pleaseInstall: 'Werk bij naar de nieuwste versie van New Tallivo',
    pleaseInstallTallivoClassic: 'Installeer de nieuwste versie van Tallivo',
    toGetLatestChanges: 'Download en installeer op mobiel of desktop de nieuwste versie. Vernieuw op het web je browser.',
    updateRequired: 'Update vereist',
} satisfies TranslationTable['updateRequiredView'];
