export interface SecondaryReason {
  id: number;
  secondaryReasonTitle: string;
  isSelected: boolean;
}

export interface MainReason {
  id: string | number;
  reasonTitle: string;
  isSelected: boolean;
  /** Choosing the reason opens a panel with the following. */
  isContainExtraInfo?: boolean;
  reasonSubTitle?: string;
  reasonSubContent?: string;
  /** Catalogue key. */
  reasonSubActionButtonTitle?: string;
  reasonSubActionDeepLink?: string;
  reasonSubActionPress?: (deepLink?: string) => void;
  /** Asked for on a second page. */
  otherReasons?: SecondaryReason[];
}

export interface ReasonsChoice {
  id?: MainReason['id'];
  /** The secondary reasons that the user has ticked or unticked, by their ids. */
  ticks: Record<number, boolean>;
}

/** The host's reasons with the user's marks on them, so that a list which comes late loses none. */
export const markReasons = (reasons: MainReason[], { id, ticks }: ReasonsChoice): MainReason[] =>
  reasons.map((reason) => {
    if (reason.id !== id) return { ...reason, isSelected: false };
    const otherReasons = reason.otherReasons?.map((other) => ({
      ...other,
      isSelected: ticks[other.id] ?? other.isSelected,
    }));
    return { ...reason, isSelected: true, ...(otherReasons && { otherReasons }) };
  });
