const common = {
  error: {
    title: "Sorry, something went wrong",
    message: "An error has occurred. Please try again.",
  },
  label: { retry: "Retry" },
  warning: "Warning",
};

/** What a build's own file may say on screens that have no content from the chain. */
export interface TenantDisplayText {
  common?: {
    error?: Partial<typeof common.error>;
    label?: Partial<typeof common.label> & { viewOfflineOrders?: string };
    warning?: string;
  };
}

export const withDefaultTenantDisplayText = (tenant?: TenantDisplayText) => ({
  common: {
    ...common,
    ...tenant?.common,
    error: { ...common.error, ...tenant?.common?.error },
    label: { ...common.label, ...tenant?.common?.label },
  },
});
