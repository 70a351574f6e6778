/** Ids of the characteristics that an add-on has both as an offer and once it is bought. */
export enum AddonFacts {
  TITLE = 'contentData:contentData:DT_CONTENT_DATA.title.main',
  DESCRIPTION = 'contentData:contentData:DT_CONTENT_DATA.description.main',
  ZONE = 'eligibility:eligibility:DT_ELIGIBILITY.region_zone',
}
