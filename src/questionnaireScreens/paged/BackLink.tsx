import { appCommonMessages, KitText, TextLink, type TextOrMessage } from '@/ui';

export type BackLinkProps = {
  to?: string;
  /** The name by which a tour finds the link. */
  tourId?: string;
  label?: TextOrMessage;
};

export function BackLink({
  to = '/',
  tourId,
  label = appCommonMessages.backButton,
}: BackLinkProps) {
  return (
    <TextLink to={to} data-tour-target={tourId}>
      <KitText text={label} />
    </TextLink>
  );
}
