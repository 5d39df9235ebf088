/*
 * Spanish texts for the page that displays a magic code or reports that it has expired, that
 * sign-in succeeded or that a two-factor code is still needed.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The text under or brings its own comma, so it must directly follow the words before it;
 * requestOneHere continues in lower case.
 */
export const validateCodeModal = {
    description: 'Introdúcelo donde empezaste a iniciar sesión.',
    expiredCodeDescription: 'Vuelve al dispositivo original y solicita un código nuevo',
    expiredCodeTitle: 'El código mágico ha caducado',
    or: ', o',
    requestOneHere: 'solicita uno aquí',
    signInHere: 'Iniciar sesión aquí',
    successfulSignInDescription: 'Vuelve a la pestaña original para continuar.',
    successfulSignInTitle: '¡Has iniciado sesión!',
    tfaRequiredDescription: 'Por favor, introduce el código de autenticación de dos factores donde estás intentando iniciar sesión.',
    tfaRequiredTitle: 'Se requiere autenticación de dos factores',
    title: 'Este es tu código mágico',
} satisfies TranslationTable['validateCodeModal'];
