interface Member {
  /** Its turn has come, and lasts until it leaves the line. */
  begin: () => void;
  /** An urgent one is waiting behind it. */
  giveWay?: () => void;
}

/** Those who want to be presented over one screen or modal; the first has the turn. */
export class Line {
  private members: Member[] = [];

  join(member: Member, isUrgent = false) {
    const [first] = this.members;
    this.members.splice(isUrgent ? 1 : this.members.length, 0, member);
    if (!first) member.begin();
    else if (isUrgent) first.giveWay?.();
  }

  leave(member: Member) {
    const [first] = this.members;
    this.members = this.members.filter((other) => other !== member);
    if (member === first) this.members[0]?.begin();
  }

  /** Calls back once all who stand in the line now have left it. */
  whenFree(proceed: () => void) {
    const member = {
      begin: () => {
        proceed();
        this.leave(member);
      },
    };
    this.join(member);
  }
}

/** The line of the app's screens. Only on iOS does anybody stand in it. */
export const screenLine = new Line();

/** Longer than any modal takes to leave. */
const STAYS = 1500;

/**
 * For what a native part presents by itself, over the topmost modal: over one that is leaving iOS
 * would drop it. A modal that stays is not waited for.
 */
export const whenModalsHaveLeft = () =>
  new Promise<void>((resolve) => {
    const timer = setTimeout(resolve, STAYS);
    screenLine.whenFree(() => {
      clearTimeout(timer);
      resolve();
    });
  });
