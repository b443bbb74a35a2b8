/*
 * Renders the link components with valid, unsafe and disabled targets and checks the DOM that
 * results. The later tests cover who handles a click, the router or the browser, and which links
 * send a referrer.
 */
import { fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { runtimeConfig } from '@/core/settings';
import { renderInKit } from '@/testing/renderInKit';
import { BsStyleButton } from './BsStyleButton';
import { Button } from './Button';
import { ExternalLink } from './ExternalLink';
import { IconButton } from './IconButton';
import { KitLink } from './KitLink';

// Two leading slashes start a host name, and URL parsers drop tabs, so the second and third
// addresses lead to another site although they look like paths. They must not be treated as
// routes. A `target` of null means that the attribute is absent.
test.each([
  { to: 'https://health.example/a', href: 'https://health.example/a', target: '_blank' },
  { to: '//health.example/a', href: 'https://health.example/a', target: '_blank' },
  { to: '/\t/health.example/a', href: 'https://health.example/a', target: '_blank' },
  { to: '/vaccines', href: '/vaccines', target: null },
  { to: 'mailto:help@health.example', href: 'mailto:help@health.example', target: null },
  { to: 'tel:811', href: 'tel:811', target: null },
])('KitLink to $to renders the href $href', ({ to, href, target }) => {
  renderInKit(<KitLink to={to}>More</KitLink>);
  const link = screen.getByRole('link', { name: 'More' });
  expect(link.getAttribute('href')).toBe(href);
  expect(link.getAttribute('target')).toBe(target);
});

// URL parsers ignore leading spaces, line breaks inside the address and the case of the scheme, so
// the first three rows all mean "javascript:".
test.each([
  'javascript:alert(1)',
  ' JavaScript:alert(1)',
  'java\nscript:alert(1)',
  'data:text/html,<script>alert(1)</script>',
])('no link component renders a link to the unsafe URL %j', (address) => {
  const { container } = renderInKit(
    <>
      <KitLink to={address}>One</KitLink>
      <Button.Primary to={address} text="Two" />
      <IconButton.Primary to={address} aria-label="Three" />
      <BsStyleButton to={address}>Four</BsStyleButton>
      <BsStyleButton href={address}>Five</BsStyleButton>
      <ExternalLink href={address}>Six</ExternalLink>
    </>,
  );
  // "Three" is missing because that button has only an `aria-label`. The other words show that the
  // components keep their content when they drop the link.
  expect(container.textContent).toBe('OneTwoFourFiveSix');
  expect(container.querySelectorAll('[href]')).toHaveLength(0);
});

test('link buttons that are disabled render a disabled button and no link', () => {
  renderInKit(
    <>
      <Button.Primary to="/vaccines" text="One" disabled />
      <IconButton.Primary to="/vaccines" aria-label="Two" disabled />
      <BsStyleButton to="/vaccines" disabled>
        Three
      </BsStyleButton>
      <BsStyleButton href="https://health.example" disabled>
        Four
      </BsStyleButton>
    </>,
  );
  // `disabled` is a property of real button elements; an anchor with the role of a button would
  // give undefined here.
  const buttons = screen.getAllByRole<HTMLButtonElement>('button');
  expect(buttons.map(({ disabled }) => disabled)).toEqual([true, true, true, true]);
  expect(screen.queryAllByRole('link')).toEqual([]);
});

test('BsStyleButton navigates with the router for `to` and loads the page for `href`', () => {
  renderInKit(
    <>
      <BsStyleButton to="/home">Route</BsStyleButton>
      <BsStyleButton href="/leaflet.pdf">File</BsStyleButton>
    </>,
  );
  // Tells whether the router took the click. The router's link prevents the default action and
  // navigates itself, while a plain anchor leaves the click to the browser.
  const isRouted = (name: string) => {
    let prevented = false;
    const stopNavigation = (event: Event) => {
      prevented = event.defaultPrevented;
      event.preventDefault();
    };
    // React listens on the root container, which lies below `document`, so this listener runs
    // after the router's handler and sees its decision. It then prevents the default action
    // itself, so that the test loads no page. `once` keeps it from seeing the next click.
    document.addEventListener('click', stopNavigation, { once: true });
    fireEvent.click(screen.getByRole('link', { name }));
    return prevented;
  };
  expect([isRouted('Route'), isRouted('File')]).toEqual([true, false]);
});

test('ExternalLink sends a referrer only to the hosts in TRUSTED_HOSTS', () => {
  // Must be set before rendering, since the list is read while the links render. The space after
  // the comma checks that entries are trimmed.
  runtimeConfig.settings.TRUSTED_HOSTS = 'a.example, b.example';
  renderInKit(
    <>
      <ExternalLink href="https://b.example/" />
      <ExternalLink href="https://c.example/" />
    </>,
  );
  // Reset before the assertions, so that a failure doesn't leave the setting behind for other
  // tests.
  runtimeConfig.settings.TRUSTED_HOSTS = undefined;
  const rels = screen.getAllByRole('link').map((link) => link.getAttribute('rel'));
  expect(rels).toEqual([null, 'noreferrer noopener']);
});
