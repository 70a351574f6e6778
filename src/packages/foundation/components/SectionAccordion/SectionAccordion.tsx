/*
 * Draws sections one under another, each with an optional title, a header and a content that
 * folds. Which ones are open comes from `activeSections` alone: a press works out the next list
 * and passes it to `onChange`, and nothing moves until the owner hands that list back. Headers and
 * contents are drawn by the owner's functions, which are told whether their section is open.
 */
import type { ReactNode } from 'react';
import { View, type LayoutChangeEvent, type StyleProp, type ViewStyle } from 'react-native';

import { Fold } from '../Fold/Fold';
import { Touchable, type TouchableProps } from '../Touchable/Touchable';

type Draw<Section> = (
  section: Section,
  index: number,
  isActive: boolean,
  sections: Section[],
) => ReactNode;

export interface SectionAccordionProps<Section> {
  sections: Section[];
  /** Indexes of the open sections; the owner holds them. */
  activeSections: number[];
  renderHeader: Draw<Section>;
  /**
   * Called for closed sections too, on every render, so costly content should look at `isActive`.
   */
  renderContent: Draw<Section>;
  /** Drawn above a section's header. */
  renderSectionTitle?: Draw<Section>;
  renderSectionContainerStyle?: (
    section: Section,
    index: number,
    isActive: boolean,
  ) => StyleProp<ViewStyle>;
  /** Told which sections a press would leave open. Without it the headers cannot be pressed. */
  onChange?: (activeSections: number[]) => void;
  /**
   * Gets the section but not the direction, so an owner who needs that must look at its own list
   * of open sections.
   */
  onAnimationEnd?: (section: Section, index: number) => void;
  onSectionContainerLayout?: (
    event: LayoutChangeEvent,
    section: Section,
    index: number,
    isActive: boolean,
  ) => void;
  /**
   * Without it, opening a section closes the others.
   */
  expandMultiple?: boolean;
  /**
   * Spread last onto the pressable header, so an `onPress` given here replaces the toggling.
   */
  touchableProps?: TouchableProps;
  /** The ground of a header while it is held. */
  underlayColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Sections that fold, with headers and contents of the owner's own drawing. */
export function SectionAccordion<Section>({
  sections,
  activeSections,
  onChange,
  underlayColor,
  ...props
}: SectionAccordionProps<Section>) {
  // Gives the list as it would be after a press, and leaves the current one unchanged. With [0, 2]
  // open, a press on 2 gives [0]; a press on 1 gives [0, 2, 1] with `expandMultiple` and [1]
  // without it.
  const toggled = (index: number) => {
    if (activeSections.includes(index)) return activeSections.filter((other) => other !== index);
    // A new index goes to the end, so the list is in order of opening, not of the sections.
    return props.expandMultiple ? [...activeSections, index] : [index];
  };

  return (
    <View style={props.containerStyle} testID={props.testID}>
      {sections.map((section, index) => {
        const isActive = activeSections.includes(index);
        // Drawn ahead because it goes either into the touchable or, without `onChange`, straight
        // into the section.
        const header = props.renderHeader(section, index, isActive, sections);
        // The key is the index, just as `activeSections` holds indexes: when sections are
        // reordered, the open state stays with the place and does not follow the section.
        return (
          <View
            key={index}
            style={props.renderSectionContainerStyle?.(section, index, isActive)}
            onLayout={(event) => props.onSectionContainerLayout?.(event, section, index, isActive)}
          >
            {props.renderSectionTitle?.(section, index, isActive, sections)}
            {onChange ? (
              <Touchable
                role="button"
                aria-expanded={isActive}
                dims={!underlayColor}
                style={({ pressed }) => pressed && { backgroundColor: underlayColor }}
                onPress={() => onChange(toggled(index))}
                {...props.touchableProps}
              >
                {header}
              </Touchable>
            ) : (
              header
            )}
            <Fold
              isOpen={isActive}
              duration={300}
              onAnimationEnd={() => props.onAnimationEnd?.(section, index)}
            >
              {props.renderContent(section, index, isActive, sections)}
            </Fold>
          </View>
        );
      })}
    </View>
  );
}
