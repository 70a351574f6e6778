import { krPhoneNumberFormatter } from '@/core/format/phoneNumber';
import { selectHasMoreProducts } from '@/core/session/assetSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { KRGText, type KRGTextProps } from '../KRGText/KRGText';

/** Names the service that an action is for, to a customer who has others. */
export function LineLabel({ serviceNumber, ...text }: { serviceNumber?: string } & KRGTextProps) {
  const hasSeveral = useAppSelector(selectHasMoreProducts);
  if (!serviceNumber || !hasSeveral) return null;
  return (
    <KRGText
      i18nKey="line_for_number"
      translateOption={{ number: krPhoneNumberFormatter(serviceNumber) }}
      regular
      bold
      {...text}
    />
  );
}
