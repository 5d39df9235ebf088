import type {TranslationTable} from '@src/languages/types';

export const referralProgram = {
    copyReferralLink: 'Kopiuj link zapraszający',
    referralFriend: {
        body: 'Chcesz, aby Twoi znajomi również korzystali z Tallivo? Napisz do nich, zapłać im lub podziel z nimi wydatek, a my zajmiemy się resztą. Albo po prostu udostępnij swój link zapraszający!',
        header: 'Poleć znajomego',
    },
    shareCode: {
        body: 'Chcesz, aby Twoi znajomi również korzystali z Tallivo? Napisz do nich, zapłać im lub podziel z nimi wydatek, a my zajmiemy się resztą. Albo po prostu udostępnij swój link zapraszający!',
        buttonText: 'Poleć znajomego',
        header: 'Poleć znajomego',
    },
    startChat: {
        body: 'Chcesz, aby Twoi znajomi również korzystali z Tallivo? Rozpocznij z nimi czat, a my zajmiemy się resztą.',
        buttonText: 'Rozpocznij czat, <success><strong>poleć znajomego</strong></success>.',
        header: 'Rozpocznij czat, poleć znajomego',
    },
    submitExpense: {
        body: 'Chcesz, aby Twój zespół również korzystał z Tallivo? Prześlij mu wydatek, a my zajmiemy się resztą.',
        buttonText: 'Złóż wydatek, <success><strong>poleć nas zespołowi</strong></success>.',
        header: 'Prześlij wydatek, poleć nas zespołowi',
    },
} satisfies TranslationTable['referralProgram'];
