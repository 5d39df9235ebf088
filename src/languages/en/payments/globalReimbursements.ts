/**
 * Labels turning on reimbursements to employees in other countries.
 */
export const globalReimbursements = {
    enable: 'Enable global reimbursements',
    enabled: 'Global reimbursements enabled!',
    enabledDescription: 'This bank account can now reimburse employees in other countries.',
};
