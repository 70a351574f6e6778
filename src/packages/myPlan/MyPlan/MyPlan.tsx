/*
 * Draws the page of plans and, beside it, the modal in which extras are bought. The controller
 * from `useMyPlanExtrasModal` joins the two: the cards open the extras through it, and the modal
 * takes its props from it. `useHostedExtras` ties the same controller to the host, which can force
 * an opening and hears of the closing. Within the page, `body` draws either placeholders, an error
 * or the plans, while the title and the footer stay in all three cases.
 */
import { useEffect, useEffectEvent, useRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { ErrorScreen } from '@/packages/foundation/components/ErrorScreen/ErrorScreen';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { getThemeImages } from '@/packages/foundation/featureTheme/images';
import { Colors, Fonts, useTheme } from '@/packages/foundation/themes';
import type { SavedCard } from '@/packages/payment/records';
import { MyGroupDataPlan, type GroupData } from '../cards/MyGroupDataPlan';
import { MyPlanCard, type MyPlanCardProps } from '../cards/MyPlanCard';
import { MyPlanCardLoading } from '../cards/MyPlanCardLoading';
import { extrasModalProps } from '../extras/extrasModalProps';
import { MyPlanExtrasModal } from '../extras/MyPlanExtrasModal';
import { MyPlanExtrasTexts } from '../extras/MyPlanExtrasTexts';
import {
  useMyPlanExtrasModal,
  type ExtrasController,
  type ExtrasSettings,
} from '../extras/useMyPlanExtrasModal';
import { FrameworkTestKeys } from '../testKeys';
import { Subtitle, type SubtitleProps } from './Subtitle';
import { UpcomingPlan, UpcomingPlanLoading, type UpcomingPlanData } from './UpcomingPlan';

export type PlanData = MyPlanCardProps & SubtitleProps;

interface ForcedOpening {
  /** Opens the extras of the kind `key` when it turns true. */
  force?: boolean;
  /**
   * Is read at the moment `force` turns true; changing it while `force` holds opens nothing.
   */
  key: string;
  /** Is told while `force` holds. */
  onModalVisibilityChange?: (isVisible: boolean) => void;
}

/** What belongs to a card goes to the card of a page that has no list of them. */
export interface MyPlanProps extends PlanData, Omit<ExtrasSettings, 'Config' | 'planName'> {
  /**
   * An empty list counts as no list: the page then draws one card from its own properties.
   */
  planData?: PlanData | PlanData[];
  /**
   * An empty object counts as no plan.
   */
  upcomingPlan?: UpcomingPlanData;
  planAccordionStyle?: StyleProp<ViewStyle>;
  groupData?: GroupData;
  containerStyle?: StyleProp<ViewStyle>;
  withTray?: boolean;
  isMyPlanLoading?: boolean;
  isError?: boolean;
  /** Catalogue key. */
  errorText?: string;
  errorImages?: object;
  /** Keys of `errorImages`. */
  errorIconName?: string;
  tryAgainIconName?: string;
  onTryAgainPress?: () => void;
  /**
   * Is drawn below the placeholders and the error too, not just below the plans.
   */
  renderMyPlanFooter?: () => ReactNode;
  forceOpenModal?: ForcedOpening;
  paymentCards?: SavedCard[];
  defaultPayment?: SavedCard;
}

/** Opens the extras when the host wants it, and tells the host when they show and close. */
function useHostedExtras(
  { isVisible, toggleAddUsageModal }: ExtrasController,
  forced?: ForcedOpening,
  onClose?: () => void,
) {
  // An effect event sees the latest `key` and controller without making them dependencies, so a
  // new object from the host on each drawing does not open the extras again.
  const open = useEffectEvent(() => forced?.force && toggleAddUsageModal(forced.key));
  // Runs on the first drawing and whenever `force` changes. After the customer closes the extras,
  // the host has to set `force` to false and then to true to open them again.
  useEffect(() => {
    open();
  }, [forced?.force]);

  // Both are told of the same drawing, because a host ends its `force` when it hears of the closing.
  const wasVisible = useRef(false);
  // The ref starts as false, so the first drawing never counts as a closing; only a step from
  // visible to hidden calls `onClose`. If the host ends `force` there, `forced` still holds the
  // value of this drawing, so the visibility is reported all the same. A forced opening that is
  // then closed gives false, true, false.
  const tell = useEffectEvent(() => {
    if (wasVisible.current && !isVisible) onClose?.();
    wasVisible.current = isVisible;
    if (forced?.force) forced.onModalVisibilityChange?.(isVisible);
  });
  useEffect(() => {
    tell();
  }, [isVisible]);
}

/** The page of a customer's plans, from which extras are bought. */
export function MyPlan({
  title,
  subtitle,
  subtitleStyle,
  planData,
  upcomingPlan,
  images,
  isMyPlanLoading = false,
  onClose,
  ...props
}: MyPlanProps) {
  const { name, colors } = useTheme();
  // `props` holds only what was not taken out above, and goes both to this hook and to a single
  // card. Taking another property out by name would silently keep it from both.
  const extras = useMyPlanExtrasModal({ ...props, Config: MyPlanExtrasTexts });
  useHostedExtras(extras, props.forceOpenModal, onClose);

  const hasUpcoming = !!upcomingPlan && Object.keys(upcomingPlan).length > 0;
  // For a single card the page's properties come last and win: a status 'Own' in `planData` and
  // 'Page' on the page give 'Page'. A property passed explicitly as undefined overrides as well.
  // Spreading false or undefined adds nothing, so a missing plan needs no case of its own.
  const cards: PlanData[] =
    Array.isArray(planData) && planData.length > 0
      ? planData
      : [{ ...(!Array.isArray(planData) && planData), ...props }];

  // Loading is asked first, so a new attempt shows placeholders even while the host still has
  // `isError` set.
  function body() {
    if (isMyPlanLoading) {
      return (
        <>
          {hasUpcoming && <UpcomingPlanLoading />}
          <MyPlanCardLoading />
        </>
      );
    }
    if (props.isError) {
      return (
        <ErrorScreen
          text={props.errorText}
          images={props.errorImages}
          iconName={props.errorIconName}
          iconButtonName={props.tryAgainIconName}
          onPress={() => props.onTryAgainPress?.()}
          backgroundStyle={styles.error}
          iconStyle={styles.errorIcon}
          descAccessibilityLabel={FrameworkTestKeys.MyPlanErrorScreenDesc}
          tryAgainAccessibilityLabel={FrameworkTestKeys.MyPlanErrorScreenTryagain}
        />
      );
    }
    // The page's own subtitle was taken out of `props`, so a single card does not repeat it below.
    // In `MyPlanCard` the named properties follow the spread, so the images and handlers of the
    // page replace those that a card brings.
    return (
      <>
        {hasUpcoming && (
          <UpcomingPlan
            plan={upcomingPlan}
            isExpanded={extras.isPlanCardExpanded}
            onChange={extras.handleOnchange}
            images={images}
            style={props.planAccordionStyle}
          />
        )}
        <Subtitle subtitle={subtitle} subtitleStyle={subtitleStyle} />
        {cards.map((card, index) => (
          <View key={index} style={styles.card} testID={FrameworkTestKeys.myPlanCardView}>
            <Subtitle {...card} />
            <MyPlanCard
              {...card}
              images={images}
              onAddUsagePress={props.onAddUsagePress}
              toggleAddUsageModal={extras.toggleAddUsageModal}
              statusAccessibilityLabel={FrameworkTestKeys.MyPlanCardStatus}
              titleAccessibilityLabel={FrameworkTestKeys.MyPlanCardTitle}
            />
          </View>
        ))}
        {props.groupData && <MyGroupDataPlan groupData={props.groupData} images={images} />}
      </>
    );
  }

  // The modal is drawn in every state of the page, so a reload or an error does not unmount a
  // purchase under way. Scrolling is off while loading, and a tray raises the space at the bottom
  // from 30 to 110.
  return (
    <>
      {/* Outside the scrolling page, which would take the first tap of an open keyboard. */}
      <MyPlanExtrasModal
        {...extrasModalProps(extras)}
        paymentCards={props.paymentCards}
        defaultPayment={props.defaultPayment}
        paymentFooterIcon={getThemeImages(name).edit_pen_two}
        doneLoadingFailureIcon={getThemeImages(name).ic_WarningHiLight_Theme}
      />
      <ScrollView
        scrollEnabled={!isMyPlanLoading}
        style={props.containerStyle}
        contentContainerStyle={[styles.page, { paddingBottom: props.withTray ? 110 : 30 }]}
        testID={FrameworkTestKeys.MyPlanScrollView}
      >
        {!!title && (
          <KRText
            role="heading"
            i18nKey={title}
            style={[styles.title, { color: colors.headerColor }]}
            testID={FrameworkTestKeys.myPlanTitle}
          />
        )}
        {body()}
        {typeof props.renderMyPlanFooter === 'function' && props.renderMyPlanFooter()}
      </ScrollView>
    </>
  );
}

/**
 * The automatic height and the transparent ground let the error sit inside the scrolling page,
 * between the title and the footer.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: 16, paddingTop: 24 },
  title: { ...Fonts.type.bold, fontSize: 25, lineHeight: 32, marginBottom: 16 },
  card: { marginBottom: 24 },
  error: { height: 'auto', paddingBottom: 96, backgroundColor: Colors.transparent },
  errorIcon: { marginTop: 96 },
});
