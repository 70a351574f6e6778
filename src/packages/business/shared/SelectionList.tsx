/*
 * Lists records with check boxes, collapsed to a set number of rows until expanded, and passes the
 * ticked records to its buttons. The selection comes from the owner, from the user's own choice or
 * from the default, in that order. The user's choice is held as ids and turned back into records
 * on each render, so callbacks get current records. Every tick, untick and select-all goes through
 * one function that stores the ids and reports both halves of the list.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { toPicture, type PictureOrKey } from '@/packages/foundation/images/toPicture';
import { useTheme } from '@/packages/foundation/themes';
import { getThemeImages } from '../images';
import { occurrenceLabels } from '../requests/requestLabels';
import { sharedStyles } from '../styles';
import { SohoTestKeys } from '../testKeys';
import { LinkButton } from './LinkButton';
import { EmptyListNote, USER_ROW_HEIGHT, UserListItem } from './UserListItem';
import { WindowedList } from './WindowedList';

export interface Selectable {
  /**
   * Must be unique within the list: it is the row key and the lookup key, and of two records with
   * the same id only the later one would be found.
   */
  id: string;
  icon?: PictureOrKey;
  /** "oneoff" or "recurring". */
  priceType?: string;
}

/** The texts are catalogue keys or ready texts. */
export interface SelectionListProps<Item> {
  title?: string;
  emptyText?: string;
  dataConfig: {
    data?: Item[];
    /** The fields of a record that its row shows. */
    dataTitleKey: keyof Item;
    dataSubTitleKey?: keyof Item;
    dataSubTitlePlaceholdersKey?: keyof Item;
    /** Rows of the collapsed list. */
    defaultNumberOfShownData: number;
  };
  testKeys?: Partial<
    Record<
      | 'titleTestKey'
      | 'selectAllButtonTestID'
      | 'selectTestKey'
      | 'selectionTitleTestKey'
      | 'primaryButtonTestKey'
      | 'secondaryButtonTestKey',
      string
    >
  >;
  images?: object;
  /** Offers to select all. */
  withSelect?: boolean;
  withPriceType?: boolean;
  withShowMore?: boolean;
  selectAllButtonTitle?: string;
  showMoreButtonTitle?: string;
  showLessButtonTitle?: string;
  /** A button shows only with its title. */
  primaryButtonTitle?: string;
  secondaryButtonTitle?: string;
  /**
   * Gets the complete new selection and the rest of the data, not just the record that changed.
   */
  onSelectPress?: (selected: Item[], unselected: Item[]) => void;
  /**
   * Gets the records in the order they were ticked, or in list order after selecting all.
   */
  onPrimaryButtonPress?: (selected: Item[]) => void;
  onSecondaryButtonPress?: (selected: Item[]) => void;
  /** Drawn in place of the buttons. */
  renderButtonsSection?: () => ReactNode;
  /** The selection until the user changes it. */
  defaultSelectedDataState?: Item[];
  /** The selection, where the owner holds it. */
  selected?: Item[];
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A list with a check box in every row, and buttons that act on the ticked records. */
export function SelectionList<Item extends Selectable>({
  dataConfig,
  testKeys = {},
  defaultSelectedDataState = [],
  ...props
}: SelectionListProps<Item>) {
  const {
    data = [],
    dataTitleKey,
    dataSubTitleKey,
    dataSubTitlePlaceholdersKey,
    defaultNumberOfShownData,
  } = dataConfig;
  const theme = useTheme();
  const shared = sharedStyles(theme);
  // Undefined means that no choice has been made yet, so the default applies. An empty array is a
  // choice of nothing and keeps the default from coming back.
  const [chosenIds, setChosenIds] = useState<string[]>();
  const [isExpanded, setExpanded] = useState(false);

  // Only ids are kept, so a record that has left the list is not selected any more.
  const records = new Map(data.map((item) => [item.id, item]));
  // Default records are matched by id too, so they may be other objects than those in the data.
  // Records in the selected prop are taken as they are, and rows compare by identity, so those
  // must be the very objects of the data.
  const selection =
    props.selected ??
    (chosenIds ?? defaultSelectedDataState.map(({ id }) => id)).flatMap(
      (id) => records.get(id) ?? [],
    );
  // Drops ids whose records are gone. With a, b and c chosen and b removed, the selection has 2
  // records against 3 ids, so the ids become a and c, and b stays unticked if it returns later.
  // The lengths then match, which ends the repeated render.
  if (chosenIds && selection.length < chosenIds.length) setChosenIds(selection.map(({ id }) => id));
  const ticked = new Set(selection);
  // Without withShowMore, or when the rows fit within the limit, there is no button to expand the
  // list.
  const canExpand = !!props.withShowMore && data.length > defaultNumberOfShownData;

  // Where the owner holds the selection, storing the ids does not change the ticks; they change
  // once the owner passes a new selected list.
  function select(next: Item[]) {
    const kept = new Set(next);
    setChosenIds(next.map(({ id }) => id));
    props.onSelectPress?.(
      next,
      data.filter((item) => !kept.has(item)),
    );
  }

  // A ticked record is added at the end, and an unticked one is removed by identity, which leaves
  // the order of the others as it was.
  const renderRow = (item: Item) => (
    <UserListItem
      title={item[dataTitleKey] as string}
      subTitle={dataSubTitleKey && (item[dataSubTitleKey] as string)}
      subTitlePlaceholders={
        dataSubTitlePlaceholdersKey ? (item[dataSubTitlePlaceholdersKey] as string[]) : undefined
      }
      icon={toPicture(item.icon, props.images) ?? getThemeImages(theme.name).ic_business}
      withSelect
      isSelected={ticked.has(item)}
      onSelectPress={(isSelected) =>
        select(isSelected ? [...selection, item] : selection.filter((each) => each !== item))
      }
      withPriceType={props.withPriceType}
      priceType={occurrenceLabels[item.priceType ?? '']}
      titleTestKey={testKeys.selectionTitleTestKey}
      selectTestKey={testKeys.selectTestKey}
    />
  );

  // Shared by both buttons, so neither can be pressed while nothing is ticked.
  const button = { disabled: selection.length === 0, style: styles.button };
  // Built on every render but drawn only when the owner has no section of its own; that section
  // must handle an empty selection itself.
  const buttons = (
    <>
      {!!props.primaryButtonTitle && (
        <KRButton
          {...button}
          title={props.primaryButtonTitle}
          onPress={() => props.onPrimaryButtonPress?.(selection)}
          testID={testKeys.primaryButtonTestKey}
        />
      )}
      {!!props.secondaryButtonTitle && (
        <KRButton
          {...button}
          type="secondary"
          title={props.secondaryButtonTitle}
          onPress={() => props.onSecondaryButtonPress?.(selection)}
          testID={testKeys.secondaryButtonTestKey}
        />
      )}
    </>
  );

  return (
    <View style={props.style} testID={props.testID}>
      <View style={[shared.spread, shared.underlined, styles.heading]}>
        <KRText
          i18nKey={props.title}
          style={[shared.boldText, shared.fill]}
          testID={testKeys.titleTestKey}
        />
        {props.withSelect && data.length > 0 && (
          <LinkButton
            title={props.selectAllButtonTitle}
            disabled={selection.length === data.length}
            onPress={() => {
              // Opens the list along with the selection, so that the rows ticked beyond the limit
              // come into view. If it can't expand, it stays collapsed.
              setExpanded(canExpand);
              select(data);
            }}
            testID={SohoTestKeys.SelectionListSelectAllBtn}
            textTestID={testKeys.selectAllButtonTestID}
          />
        )}
      </View>
      {data.length === 0 && <EmptyListNote text={props.emptyText} />}
      <WindowedList
        items={isExpanded ? data : data.slice(0, defaultNumberOfShownData)}
        keyOf={({ id }) => id}
        estimateHeight={() => USER_ROW_HEIGHT}
        renderItem={renderRow}
      />
      {canExpand && (
        <LinkButton
          title={isExpanded ? props.showLessButtonTitle : props.showMoreButtonTitle}
          onPress={() => setExpanded(!isExpanded)}
          testID={
            isExpanded
              ? SohoTestKeys.SelectionListShowLessBtn
              : SohoTestKeys.SelectionListShowMoreBtn
          }
        />
      )}
      {props.renderButtonsSection ? props.renderButtonsSection() : buttons}
    </View>
  );
}

const styles = StyleSheet.create({ heading: { minHeight: 56 }, button: { marginTop: 16 } });
