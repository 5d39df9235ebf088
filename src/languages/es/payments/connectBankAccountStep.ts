/*
 * Spanish text for proving control of a bank account by entering the amounts of small test
 * transactions. It also covers being locked out after too many wrong attempts and setting up
 * two-factor authentication.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * description promises three transactions and descriptionCTA asks for the amount of each, so the
 * two must agree. The sample 1.51 shows a point as the decimal separator.
 */
export const connectBankAccountStep = {
    description:
        'Enviaremos tres (3) pequeñas transacciones a tu cuenta bancaria a nombre de "Tallivo, Inc. Validation" dentro de los próximos 1-2 días laborables.',
    descriptionCTA: 'Introduce el importe de cada transacción en los campos siguientes. Ejemplo: 1.51.',
    enable2FAText:
        'Tu seguridad es importante para nosotros. Por favor, configura ahora la autenticación de dos factores para añadir una capa adicional de protección a tu cuenta.',
    enable2FATitle: '¡Evita fraudes, activa la autenticación de dos factores!',
    letsChatText: '¡Ya casi está! Necesitamos tu ayuda para verificar unos últimos datos por chat. ¿Listo?',
    maxAttemptsReached: 'La validación de esta cuenta bancaria se ha desactivado por demasiados intentos incorrectos.',
    secureYourAccount: 'Protege tu cuenta',
    validateButtonText: 'Validar',
    validateYourBankAccount: 'Valida tu cuenta bancaria',
    validationInputLabel: 'Transacción',
} satisfies TranslationTable['connectBankAccountStep'];
