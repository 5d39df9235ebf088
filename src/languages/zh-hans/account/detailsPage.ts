/*
 * Label for the local time on a person's details page.
 */
import type {TranslationTable} from '@src/languages/types';

export const detailsPage = {
    localTime: '当地时间',
} satisfies TranslationTable['detailsPage'];
