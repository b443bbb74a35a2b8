/*
 * Renders Markdown with its own link handling: external links log their address when clicked, and
 * internal ones become `KitLink`s without logging. Null or missing text renders as empty Markdown.
 */
import { styled } from '@mui/material/styles';
import { AnalyticsEventName, type LogEvent, useLogEvent } from '@/core/analytics';
import { ExternalLink, KitLink, MarkdownContent } from '@/ui';

const Text = styled(MarkdownContent)({
  marginBottom: '1.25rem',
  fontSize: '1rem',
  lineHeight: '1.25rem',
});

/**
 * Takes the logger as an argument, because it runs inside click handlers, where a hook such as
 * `useLogEvent` cannot be called.
 */
export function logVaccineFaqExternalClick(
  { logEvent }: { logEvent: LogEvent },
  link: string,
): void {
  logEvent(AnalyticsEventName.vaccineFaqExternalClick, { link });
}

/** Renders Markdown and logs an analytics event for each click on a link to another site. */
export function VaccineMarkdownText({ text }: { text?: string | null }) {
  const logEvent = useLogEvent();
  return (
    <Text
      source={text ?? ''}
      openLinksInNewTab
      linkRenderer={({ href, isExternal, ...link }) =>
        isExternal ? (
          <ExternalLink
            {...link}
            href={href}
            onClick={() => logVaccineFaqExternalClick({ logEvent }, href)}
          />
        ) : (
          <KitLink {...link} to={href} />
        )
      }
    />
  );
}
