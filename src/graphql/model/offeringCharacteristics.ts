/** What the card of a tariff says. */
export enum TariffIds {
  /**
   * The strings are keys to be matched exactly, so a change of case or punctuation breaks the
   * lookup, while members can be renamed freely. The part after the last dot tells the pieces of
   * the title apart.
   */
  TITLE = 'contentData:contentData:DT_CONTENT_DATA.title.main',
  TITLE_BOLD = 'contentData:contentData:DT_CONTENT_DATA.title.mainBold',
  TITLE_UP_INDEX = 'contentData:contentData:DT_CONTENT_DATA.title.mainUpIndex',
  SUB_TITLE_BOLD = 'contentData:contentData:DT_CONTENT_DATA.title.subBold',
  SUB_TITLE = 'contentData:contentData:DT_CONTENT_DATA.title.sub',
  DESCRIPTION = 'contentData:contentData:DT_CONTENT_DATA.description.features',
  ICON = 'contentData:contentData:DT_CONTENT_DATA.icon.main',
  RECOMMENDED = 'contentData:contentData:DT_CONTENT_DATA.title.recommended',
}

/** Beginnings of ids, which end in what they give: a label, an icon or a dark icon. */
export enum FeaturesIdsForMigration {
  /**
   * These stop before the dot and field that the ids above end in. A full id never equals one of
   * them, so compare by prefix or append the rest first.
   */
  SPEED = 'contentFeatures:SPEED:DT_CONTENT_FEATURES_DATA',
  VOICE = 'contentFeatures:VOICE:DT_CONTENT_FEATURES_DATA',
  DATA = 'contentFeatures:DATA:DT_CONTENT_FEATURES_DATA',
  PROGRAMS = 'contentFeatures:PROGRAMS:DT_CONTENT_FEATURES_DATA',
  ARCHIVE = 'contentFeatures:ARCHIVE:DT_CONTENT_FEATURES_DATA',
  PREMIUM = 'contentFeatures:PREMIUM:DT_CONTENT_FEATURES_DATA',
}

export enum ProductSpecificationCharacteristicValueUseIdsEnum {
  /**
   * Three members end in a timestamp; what tells them apart is the table name before the dot.
   */
  DT_SIEBEL_PARAMS_PRICE__TIMESTAMP = 'orderLevelParams:orderLevelParams:DT_SIEBEL_PARAMS_PRICE.timestamp',
  DT_SIEBEL_PARAMS__PRODUCT_TYPE = 'orderLevelParams:orderLevelParams:DT_SIEBEL_PARAMS.ProductType',
  DT_SIEBEL_PARAMS__PRODUCT_TYPE_CODE = 'orderLevelParams:orderLevelParams:DT_SIEBEL_PARAMS.ProductTypeCode',
  DT_SIEBEL_PARAMS__SERVICE_LENGTH = 'orderLevelParams:orderLevelParams:DT_SIEBEL_PARAMS.ServiceLength',
  /**
   * The case of the first letter varies between fields: this one begins small, `ProductType` with
   * a capital.
   */
  DT_SIEBEL_PARAMS__EC_PRODUCT_NAME = 'orderLevelParams:orderLevelParams:DT_SIEBEL_PARAMS.ecProductName',
  DT_SIEBEL_PARAMS__SERVICE_LENGTH_UOM = 'orderLevelParams:orderLevelParams:DT_SIEBEL_PARAMS.ServiceLengthUoM',
  DT_SIEBEL_PARAMS__TIMESTAMP = 'orderLevelParams:orderLevelParams:DT_SIEBEL_PARAMS.timestamp',
  DT_SIEBEL_PARAMS__PRICE_TYPE = 'orderLevelParams:orderLevelParams:DT_SIEBEL_PARAMS.PriceType',
  DT_SIEBEL_PARAMS__ECSECTION = 'orderLevelParams:orderLevelParams:DT_SIEBEL_PARAMS.ecSection',
  DT_SPEEDCAP__DOWNLOAD_SPEED_DESCRIPTION = 'dataSpeedcap:dataSpeedcap:DT_SPEEDCAP.downloadSpeedDescription',
  /**
   * This timestamp is written with a capital, unlike the other two, and a strict comparison
   * depends on it.
   */
  DT_FC_OFFERING_PARAMS__TIMESTAMP = 'orderLevelParams:orderLevelParams:DT_FC_OFFERING_PARAMS.Timestamp',
  DT_ORDER_LEVEL_PARAMS__DELIVERY_METHODS = 'orderLevelParams:orderLevelParams:DT_ORDER_LEVEL_PARAMS.deliveryMethods',
  /**
   * A bare name without colons or a table, so code that splits ids into parts must allow for it.
   */
  ITEM_TYPE = 'ItemType',
  /**
   * The number and its unit are separate entries, so a speed needs both.
   */
  DT_TECHNICAL_PARAMS_QT_VALUE = 'technicalParameters|Speed:download:DT_TECHNICAL_PARAMS_QT.value',
  DT_TECHNICAL_PARAMS_QT_UNIT = 'technicalParameters|Speed:download:DT_TECHNICAL_PARAMS_QT.unit',
}
