/*
 * Draws one settings row with a picture, texts and a control at its end, by default a Toggle. The
 * optional button and the control are passed as children to ControlRow, which does the layout. No
 * state is kept here: the position comes in through the props and presses go straight to the
 * caller's handlers.
 */
import type { ReactNode } from 'react';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Toggle } from '@/packages/foundation/components/Toggle/Toggle';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { Translator } from '@/packages/foundation/services/translator';
import { ControlRow, usePicture, type ControlRowProps, type OwnImages } from './ControlRow';

/**
 * The three omitted props are filled in by PermissionsItem itself, so a caller cannot set them.
 */
export interface PermissionsItemProps extends Omit<
  ControlRowProps,
  'picture' | 'children' | 'testIds'
> {
  icon?: string;
  images?: OwnImages;
  /** A button beside the title. */
  rightIcon?: string;
  rightIconSize?: number;
  rightIconAccessibilityLabel?: string;
  onRightIconPress?: () => void;
  /**
   * Reaches the Toggle as initialValue, while toggleValue reaches it as selected; neither has an
   * effect when renderControl is given.
   */
  initialValue?: boolean;
  toggleValue?: boolean;
  /** Told the state that the switch had before the press. */
  onAcceptanceChange?: (wasOn: boolean) => void;
  /** Takes the place of the switch. */
  renderControl?: ReactNode;
  /** Test ids of the parts. */
  iconAccessibilityLabel?: string;
  titleAccessibilityLabel?: string;
  descriptionAccessibilityLabel?: string;
  toggleAccessibilityLabel?: string;
}

/**
 * The spread comes first so that the picture and test ids set here win. Since renderControl is
 * tested with ??, null or undefined brings the switch, while false takes its place and draws
 * nothing.
 */
export function PermissionsItem({ icon, rightIcon, images, ...props }: PermissionsItemProps) {
  // Without a rightIcon, or when no picture is found for it, the button is left out. The lookup
  // still runs with undefined, which keeps the order of hooks fixed.
  const rightPicture = usePicture(rightIcon, images);
  return (
    <ControlRow
      {...props}
      picture={usePicture(icon, images)}
      testIds={{
        row: 'settingsPermissionItemContainer',
        line: 'settingsPermissionItemContainerView',
        icon: props.iconAccessibilityLabel,
        title: props.titleAccessibilityLabel,
        description: props.descriptionAccessibilityLabel,
      }}
    >
      {rightPicture && (
        <Touchable
          role="button"
          slop={10}
          onPress={props.onRightIconPress}
          aria-label={props.rightIconAccessibilityLabel}
          testID={props.rightIconAccessibilityLabel}
        >
          <Icon name={rightPicture} size={props.rightIconSize} />
        </Touchable>
      )}
      {props.renderControl ?? (
        <Toggle
          initialValue={props.initialValue}
          selected={props.toggleValue}
          onChange={props.onAcceptanceChange}
          accessibilityLabel={Translator.translate(props.title)}
          testID={props.toggleAccessibilityLabel}
        />
      )}
    </ControlRow>
  );
}
