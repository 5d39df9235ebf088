import type {TranslationTable} from '@src/languages/types';

export const priorityModePage = {
    explainerText:
        'Wybierz, czy #skupić się tylko na nieprzeczytanych i przypiętych czatach, czy pokazać wszystko z najnowszymi i przypiętymi czatami na górze.',
    priorityMode: 'Tryb priorytetów',
    priorityModes: {
        default: {
            description: 'Pokaż wszystkie czaty posortowane według najnowszych',
            label: 'Najnowsze',
        },
        gsd: {
            description: 'Pokaż tylko nieprzeczytane, posortowane alfabetycznie',
            label: '#skupienie',
        },
    },
} satisfies TranslationTable['priorityModePage'];
