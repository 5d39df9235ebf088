/*
 * Provides the Brazilian Portuguese text for validating a bank account through small test
 * transactions, and for the prompt to turn on two-factor authentication.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The description promises three transactions, and descriptionCTA asks for the amount of each. Its
 * sample 1.51 uses a decimal point although Portuguese normally writes a comma, so it shows users
 * which format to type.
 */
export const connectBankAccountStep = {
    description:
        'Dentro de 1-2 dias úteis, enviaremos três (3) pequenas transações para sua conta bancária, com um nome como "Tallivo, Inc. Validation".',
    descriptionCTA: 'Por favor, insira o valor de cada transação nos campos abaixo. Exemplo: 1.51.',
    enable2FAText: 'Levamos sua segurança a sério. Configure a 2FA agora para dar mais uma camada de proteção à sua conta.',
    enable2FATitle: 'Evite fraudes: ative a autenticação de dois fatores (2FA)',
    letsChatText: 'Quase lá! Precisamos da sua ajuda para verificar as últimas informações pelo chat. Vamos?',
    maxAttemptsReached: 'A validação desta conta bancária foi desativada por excesso de tentativas incorretas.',
    secureYourAccount: 'Proteja sua conta',
    validateButtonText: 'Validar',
    validateYourBankAccount: 'Valide sua conta bancária',
    validationInputLabel: 'Transação',
} satisfies TranslationTable['connectBankAccountStep'];
