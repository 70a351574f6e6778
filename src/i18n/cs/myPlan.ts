/** Texts that the my-plan package asks for and no area's table holds. */
const myPlan = {
  my_plan_extras_card_not_saved: 'Kartu se nepodařilo uložit.',
};

export default myPlan;
