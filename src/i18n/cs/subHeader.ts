/**
 * Gives the Czech loading failure title and its retry prompt.
 */
const subHeader = {
  subHeader_Error_Title: 'Nelze načíst.',
  subHeader_Error_SubTitle: 'Zkusit znovu',
};

export default subHeader;
