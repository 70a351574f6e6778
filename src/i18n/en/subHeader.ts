/**
 * English title and retry prompt for a sub-header whose content could not be loaded.
 */
const subHeader = {
  subHeader_Error_Title: 'Couldn’t load.',
  subHeader_Error_SubTitle: 'Try again',
};

export default subHeader;
