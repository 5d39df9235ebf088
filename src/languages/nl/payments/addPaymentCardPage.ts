/*
 * Labels the form for a payment card in Dutch and words its validation failures. Several strings
 * equal those in addDebitCardPage but are separate copies, so a wording change meant for both
 * forms has to be made twice.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The expirationDate hint includes a slash, so March 2027 reads 03/27; the entry of the same name
 * under error is a failure message.
 */
export const addPaymentCardPage = {
    addAPaymentCard: 'Betaalpas toevoegen',
    billingAddress: 'Factuuradres',
    cvv: 'CVV',
    error: {
        addressCity: 'Voer een plaats in',
        addressState: 'Selecteer een staat',
        addressStreet: 'Voer een geldig factuuradres in dat geen postbus is',
        addressZipCode: 'Voer een geldige postcode in',
        expirationDate: 'Selecteer een geldige vervaldatum',
        genericFailureMessage: 'Er is een fout opgetreden bij het toevoegen van uw kaart. Probeer het opnieuw.',
        invalidName: 'De naam mag alleen letters bevatten',
        password: 'Voer uw Tallivo-wachtwoord in',
        paymentCardNumber: 'Voer een geldig kaartnummer in',
        securityCode: 'Voer een geldige beveiligingscode in',
    },
    expiration: 'Vervaldatum',
    expirationDate: 'MM/JJ',
    growlMessageOnSave: 'Uw betaalkaart is toegevoegd',
    nameOnCard: 'Naam op de kaart',
    paymentCardNumber: 'Kaartnummer',
    tallivoPassword: 'Tallivo-wachtwoord',
} satisfies TranslationTable['addPaymentCardPage'];
