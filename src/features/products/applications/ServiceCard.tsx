/*
 * Lays out one application as a header above a card that holds a banner, the caller's description
 * and a button. The title key also goes into the test ids of the header, banner and button, so two
 * cards on one screen need different titles to be told apart.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { Metrics } from '@/core/theme';
import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { ThemedSection } from '@/core/ui/CardSections/ThemedSection';
import { ServiceCardHeader } from '../ServiceCardHeader';

interface ServiceCardProps {
  /** Catalogue keys. */
  title: string;
  subtitle: string;
  ctaText: string;
  /**
   * Shown in a frame of 1000 to 307, about 110 high at a width of 360; an image of that shape is
   * shown whole.
   */
  banner: ImageSourcePropType;
  ctaOnClick: () => void;
  /** The description. */
  children: ReactNode;
}

export const ServiceCard = ({
  title,
  subtitle,
  ctaText,
  banner,
  ctaOnClick,
  children,
}: ServiceCardProps) => (
  <>
    <ServiceCardHeader title={title} subtitle={subtitle} testID={`ServiceCard_Header_${title}`} />
    <ThemedSection style={styles.card}>
      <View style={styles.frame}>
        <Image source={banner} style={styles.banner} testID={`banner_image_${title}`} />
      </View>
      <View style={styles.body}>
        {children}
        <ModalPrimaryButton
          title={ctaText}
          onPress={ctaOnClick}
          style={styles.button}
          testKey={`ServiceCard_btn_${title}`}
        />
      </View>
    </ThemedSection>
  </>
);

/**
 * The card gives up its side padding so that the banner reaches both edges, and body adds padding
 * again around the text and the button.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: 0, marginBottom: Metrics.section },
  // The banners carry names, which a frame of another shape would cut.
  frame: { width: '100%', aspectRatio: 1000 / 307 },
  banner: { width: '100%', height: '100%', borderTopLeftRadius: 6, borderTopRightRadius: 6 },
  body: { padding: Metrics.QMA12.horizontalPadding },
  button: { marginTop: Metrics.mainContentPadding },
});
