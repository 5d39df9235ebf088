/*
 * Supplies the Polish wording for linking a workspace with Uber for Business, from the connect
 * prompt through inviting members to the state of their invitations. Nearly everything is a fixed
 * string; subtitle is the exception and switches its sentence depending on whether an organization
 * name is supplied. The member states live under status, apart from the general button and banner
 * texts.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Inside status, the upper-case keys describe a state a member is in, while invite and resend are
 * labels for actions, so the two kinds are not interchangeable. Some wording is repeated under
 * separate keys: linked matches status.LINKED, and outstanding matches
 * status.LINKED_PENDING_APPROVAL. Change both of a pair to keep the terms consistent.
 */
export const receiptPartners = {
    connect: 'Połącz teraz',
    uber: {
        all: 'Wszyscy',
        allSet: 'Wszystko gotowe',
        autoInvite: 'Zapraszaj nowych członków przestrzeni roboczej do Ubera dla Firm',
        autoRemove: 'Wyłączaj dostęp do Ubera dla Firm członkom usuniętym z przestrzeni roboczej',
        bannerDescription: 'Połącz Ubera dla Firm, aby zautomatyzować wydatki na podróże i dostawy posiłków w całej organizacji.',
        bannerTitle: 'Tallivo + Uber dla firm',
        centralBillingAccount: 'Centralne konto rozliczeniowe',
        centralBillingDescription: 'Wybierz, dokąd importować wszystkie paragony Ubera.',
        confirm: 'Potwierdź',
        confirmInvite: 'Potwierdź zaproszenie',
        disconnectPrompt: 'Czy na pewno chcesz się odłączyć? Paragony nie będą już importowane.',
        emptyContent: {
            subtitle: 'Hurra! Szukaliśmy wszędzie i nie znaleźliśmy żadnych oczekujących zaproszeń.',
            title: 'Brak oczekujących zaproszeń',
        },
        invitationFailure: 'Nie udało się zaprosić członka do Ubera dla Firm',
        linked: 'Połączone',
        manageInvites: 'Zarządzaj zaproszeniami',
        outstanding: 'Oczekujące',
        readyToRoll: 'Możesz ruszać w drogę',
        sendInvites: 'Zaproś członków',
        sendInvitesDescription:
            'Ci członkowie przestrzeni roboczej nie mają jeszcze konta Uber for Business. Odznacz osoby, których nie chcesz teraz zapraszać.',
        status: {
            LINKED: 'Połączone',
            LINKED_PENDING_APPROVAL: 'Oczekujące',
            SUSPENDED: 'Zawieszone',
            invite: 'Zaproś',
            resend: 'Wyślij ponownie',
        },
        // The empty-object default lets this be called with no argument, since destructuring
        // undefined would throw. A missing or empty organizationName is falsy and gives the
        // general pitch; "Acme" gives "Połączono z Acme".
        subtitle: ({organizationName} = {}) =>
            organizationName
                ? `Połączono z ${organizationName}`
                : 'Automatyzuj wydatki na podróże i dostawy posiłków w całej swojej organizacji.',
        takeBusinessRideMessage: 'Zamów przejazd służbowy, a paragony Ubera trafią do Tallivo. W drogę!',
    },
} satisfies TranslationTable['workspace']['receiptPartners'];
