/*
 * Provides the Spanish texts for the security options, including the prompt to enable two-factor
 * authentication.
 */
import type {TranslationTable} from '@src/languages/types';

export const securityPage = {
    goToSecurity: 'Volver a la página de seguridad',
    subtitle: 'Activa la autenticación de dos factores para proteger tu cuenta.',
    title: 'Opciones de seguridad',
} satisfies TranslationTable['securityPage'];
