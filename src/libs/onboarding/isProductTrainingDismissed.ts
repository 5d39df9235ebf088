import type {DismissedProductTraining} from '@src/types/lodex/Onboarding';

/** Whether the user has closed a tip for good. */
export function isProductTrainingDismissed(name: string, dismissed: DismissedProductTraining | null | undefined): boolean {
    const entry = dismissed?.[name];
    return typeof entry === 'string' ? entry !== '' : !!entry?.timestamp;
}
