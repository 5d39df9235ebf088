/*
 * Dutch texts for the survey shown to a member who wants to switch to the classic app: the
 * reasons, a follow-up question, an offer of a call, an offline notice and the thanks. The objects
 * prompts and reasons share the keys dontUnderstand, featureNotAvailable and preferClassic, so one
 * reason key finds both the answer and the question that belongs to it.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * A reason added to reasons needs an entry under the same key in prompts, or its follow-up
 * question has no text. bookACallTextTop ends in a colon and is meant to be followed by the
 * entries of benefits.
 */
export const exitSurvey = {
    benefits: {
        chattingDirectly: 'Direct chatten over onkosten en rapporten',
        everythingMobile: 'Mogelijkheid om alles op mobiel te doen',
        travelExpense: 'Reizen en uitgaven met de snelheid van chatten',
    },
    bookACall: 'Gesprek inplannen',
    bookACallTextBottom:
        'We horen graag in een gesprek waarom. U kunt een gesprek inplannen met een van onze senior productmanagers om uw wensen te bespreken.',
    bookACallTextTop: 'Als u overschakelt naar Tallivo Classic, mist u:',
    bookACallTitle: 'Wilt u een productmanager spreken?',
    goToTallivoClassic: 'Overschakelen naar Tallivo Classic',
    header: 'Voordat je gaat',
    offline:
        'U lijkt offline te zijn. Tallivo Classic werkt helaas niet offline, New Tallivo wel. Gebruikt u liever Tallivo Classic, probeer het dan opnieuw zodra u internet hebt.',
    offlineTitle: 'Het lijkt erop dat je hier vastzit...',
    prompts: {
        dontUnderstand: 'Wat probeer je te doen?',
        featureNotAvailable: 'Welke functie heeft u nodig die niet beschikbaar is in New Tallivo?',
        preferClassic: 'Waarom geef je de voorkeur aan Tallivo Classic?',
    },
    quickTip: 'Een tip...',
    // Takes no arguments but is still a function, so views must call it; the address comes from
    // CONST and is not repeated in the translation.
    quickTipSubTitle: () => `Via ${CONST.TALLIVO_URL} ga je rechtstreeks naar Tallivo Classic. Maak er een bladwijzer van!`,
    reasonPage: {
        subtitle: 'Vertel ons voordat u gaat waarom u naar Tallivo Classic wilt overschakelen.',
        title: 'Vertel ons waarom u vertrekt',
    },
    reasons: {
        dontUnderstand: 'Ik begrijp niet hoe ik New Tallivo moet gebruiken.',
        featureNotAvailable: 'Ik heb een functie nodig die alleen beschikbaar is in Tallivo Classic.',
        preferClassic: 'Ik begrijp hoe ik New Tallivo moet gebruiken, maar ik geef de voorkeur aan Tallivo Classic.',
    },
    responsePlaceholder: 'Je antwoord',
    takeMeToTallivoClassic: 'Ga naar Tallivo Classic',
    thankYou: 'Bedankt voor de feedback!',
    thankYouSubtitle: 'Uw antwoorden helpen ons een beter product te bouwen. Hartelijk dank!',
} satisfies TranslationTable['exitSurvey'];
