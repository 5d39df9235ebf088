/**
 * English text shown before deactivating a compromised virtual card, warning that the deactivation
 * is permanent.
 */
export const reportFraudPage = {
    deactivateCard: 'Deactivate card',
    description:
        'If your virtual card details have been stolen or compromised, we’ll permanently deactivate your existing card and provide you with a new virtual card and number.',
    reportVirtualCardFraud: 'Report virtual card fraud',
    title: 'Report virtual card fraud',
};
