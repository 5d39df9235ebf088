/*
 * Labels the debit card form in Dutch and words its validation failures. The nested error object
 * reuses names such as debitCardNumber and expirationDate, so the same key means a label or hint
 * at the top level and a failure message below error.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Here expirationDate is a format hint without a separator, where JJ stands for the year: March
 * 2027 is written 0327.
 */
export const addDebitCardPage = {
    addADebitCard: 'Debetkaart toevoegen',
    billingAddress: 'Factuuradres',
    cvv: 'CVV',
    debitCardNumber: 'Debetkaartnummer',
    error: {
        addressCity: 'Voer een plaats in',
        addressState: 'Selecteer een staat',
        addressStreet: 'Voer een geldig factuuradres in dat geen postbus is',
        addressZipCode: 'Voer een geldige postcode in',
        debitCardNumber: 'Voer een geldig debetkaartnummer in',
        expirationDate: 'Selecteer een geldige vervaldatum',
        genericFailureMessage: 'Er is een fout opgetreden bij het toevoegen van uw kaart. Probeer het opnieuw.',
        invalidName: 'De naam mag alleen letters bevatten',
        password: 'Voer uw Tallivo-wachtwoord in',
        securityCode: 'Voer een geldige beveiligingscode in',
    },
    expiration: 'Vervaldatum',
    expirationDate: 'MMJJ',
    growlMessageOnSave: 'Uw debetkaart is toegevoegd',
    nameOnCard: 'Naam op de kaart',
    tallivoPassword: 'Tallivo-wachtwoord',
} satisfies TranslationTable['addDebitCardPage'];
