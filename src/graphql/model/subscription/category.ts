/** What an order is for; an order may have several. */
export enum Category {
  TARIFF_MIGRATION_UP = 'tariff-migration-up',
  TARIFF_MIGRATION_DOWN = 'tariff-migration-down',
  TARIFF_SUSPEND = 'tariff-suspend',
  ROOT_NEW = 'root-new',
  ESIM_INSIDE = 'esim-inside',
  TARIFF_REBUY = 'tariff-rebuy',
  PORT_OUT = 'portout',
  MOBILE = 'mobile',
  TV = 'tv',
}
