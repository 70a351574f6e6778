/*
 * Draws one card of a sub-tray in one of two ways: a card with a componentId is handed to the
 * host's component of that name, any other to the framework's SubTrayItemView. Lock state, picture
 * lookup and the press handler are worked out once, before the two ways part.
 */
import { createElement } from 'react';
import { StyleSheet } from 'react-native';

import { findPicture } from '@/packages/foundation/images';
import {
  SubTrayItemView,
  type SubTrayItemViewProps,
} from '@/packages/framework/SubTrayItem/SubTrayItemView';
import { CustomSubTrayItemView } from '../subTray/CustomSubTrayItemView';
import type { CardComponent, TrayCard, TrayPlaceHolders } from '../types';

export interface CardOptions {
  /** The registry that the names of pictures refer to. */
  images?: object;
  /**
   * Looked up by a card's componentId. If the name is not in it, the card's pressable wrapper is
   * still drawn, but with nothing inside.
   */
  componentList?: Record<string, CardComponent>;
  isSubTrayItemsLocked?: boolean;
  trayPlaceHolders?: TrayPlaceHolders;
  subTrayImageProps?: SubTrayItemViewProps['imageProps'];
  subTraySubTitleProps?: SubTrayItemViewProps['subTitleProps'];
  cardDescriptionSpace?: number;
}

interface SubTrayCardProps {
  card: TrayCard;
  index: number;
  isInGrid: boolean;
  notification?: number;
  options: CardOptions;
  onPress: (card: TrayCard, isLocked: boolean) => void;
  testID: string;
}

/** One card, drawn by the framework or by a component of the host. */
export function SubTrayCard({
  card,
  index,
  isInGrid,
  options,
  testID,
  ...props
}: SubTrayCardProps) {
  const { images = {}, trayPlaceHolders } = options;
  const { notification = 0 } = props;
  // Both the tray's lock and the card's own flag are needed. A locked card shows its
  // lockedItemImage and lockedItemSubTitle where it has them and falls back to the usual ones; a
  // card without isLockable looks the same in a locked tray.
  const withLock = !!options.isSubTrayItemsLocked && !!card.isLockable;
  const onPress = () => props.onPress(card, withLock);
  const picture = (name = '') => findPicture(images, name);

  if (card.componentId) {
    const component = options.componentList?.[card.componentId];
    // The card is spread last, so a field of its own named image, withLock or onPress wins over
    // the one worked out here. The index, notification and placeholders added below win over the
    // card in turn.
    const own = { image: picture(card.itemImage), withLock, onPress, ...card };
    return (
      <CustomSubTrayItemView onPress={onPress} testID={testID}>
        {component && createElement(component, { ...own, index, notification, trayPlaceHolders })}
      </CustomSubTrayItemView>
    );
  }

  return (
    <SubTrayItemView
      {...card}
      withLock={withLock}
      notification={notification}
      image={picture((withLock && card.lockedItemImage) || card.itemImage)}
      itemSubTitle={(withLock && card.lockedItemSubTitle) || card.itemSubTitle}
      cardDescriptionSpace={options.cardDescriptionSpace}
      trayPlaceHolders={trayPlaceHolders}
      imageProps={options.subTrayImageProps}
      subTitleProps={options.subTraySubTitleProps}
      containerViewStyle={[!isInGrid && index === 0 && styles.first, card.containerViewStyle]}
      extraTextContainerStyle={[styles.texts, card.extraTextContainerStyle]}
      onPress={onPress}
      accessibilityID={testID}
    />
  );
}

const styles = StyleSheet.create({ first: { marginLeft: 0 }, texts: { width: '100%' } });
