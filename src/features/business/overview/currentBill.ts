interface Bill {
  billingAccount?: { id?: string | null } | null;
  amountDue?: { value?: number | null } | null;
}

/** Of each billing account its latest bill, or the one before where that is for nothing. */
export const getCurrentBillValueForCaBa = (
  bills: readonly Bill[],
  billingAccountIds: readonly string[],
) =>
  billingAccountIds.reduce((sum, id) => {
    const [latest, before] = bills.filter(({ billingAccount }) => billingAccount?.id === id);
    return sum + (latest?.amountDue?.value || before?.amountDue?.value || 0);
  }, 0);
