/*
 * Dutch title, subtitle and go-back text for the security options screen, as plain constants.
 */
import type {TranslationTable} from '@src/languages/types';

export const securityPage = {
    goToSecurity: 'Terug naar de beveiligingspagina',
    subtitle: 'Schakel authenticatie in twee stappen in om je account veilig te houden.',
    title: 'Beveiligingsopties',
} satisfies TranslationTable['securityPage'];
