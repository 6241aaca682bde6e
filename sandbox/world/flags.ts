export type Flags = Record<string, string | boolean | number>;

/** The remote configuration that the sandbox starts with. */
export const makeFlags = (): Flags => ({
  new_leads_feature: 'enabled',
  da_sign_up_feature: 'enabled',
  da_listing_product_history_feature: 'enabled',
  da_enable_android_layertype: 'disabled',
  da_paa_redirection_long_form: true,
  da_use_listing_v2: false,
  da_soft_min_supported_app_version: '',
  da_hard_min_supported_app_version: '',
  da_show_spin_photography_form: true,
});
