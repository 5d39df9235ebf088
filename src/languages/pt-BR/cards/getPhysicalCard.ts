/*
 * Provides the text for ordering a physical card, collecting legal name, phone and delivery
 * address before a final confirmation. The delivery estimate of 2-3 business days is fixed text,
 * not calculated, and matches the one for damaged cards in reportCardLostOrDamaged.
 */
import type {TranslationTable} from '@src/languages/types';

export const getPhysicalCard = {
    address: 'Endereço',
    addressMessage: 'Insira seu endereço de entrega.',
    city: 'Cidade',
    confirmMessage: 'Por favor, confirme seus dados abaixo.',
    country: 'País',
    estimatedDeliveryMessage: 'Seu cartão físico chegará em 2-3 dias úteis.',
    getPhysicalCard: 'Pedir cartão físico',
    header: 'Pedir cartão físico',
    legalFirstName: 'Nome legal',
    legalLastName: 'Sobrenome legal',
    legalName: 'Nome legal',
    nameMessage: 'Insira seu nome e sobrenome como devem aparecer no cartão.',
    next: 'Avançar',
    phoneMessage: 'Insira seu número de telefone.',
    phoneNumber: 'Número de telefone',
    shipCard: 'Enviar cartão',
    state: 'Estado',
    streetAddress: 'Logradouro',
    zipPostcode: 'CEP/Código postal',
} satisfies TranslationTable['getPhysicalCard'];
