/*
 * Fills in the questions of a health history that take marks on a picture, formatted text or
 * files, and checks what reaches the backend. Each test opens the form, turns to one of its pages
 * with `openPage`, and ends with a submission whose `reportedAnswers` it compares. Uploads are
 * stalled or refused by routes that work only once, so a later attempt gets through.
 */
import type { Locator, Page } from 'playwright-core';
import { expect, expectAccessible, openApp, test } from './support/journey';
import { reportedAnswers } from './support/reportedAnswers';
import { openPage } from './support/steps';

/**
 * `from` names the page to which the app returns after the submission, and `submit` waits for it.
 */
const healthHistory = '/action/health-history?from=/settings/location';
/**
 * The space and the `#` in the name show whether it comes through whole in the link and in the
 * content tag.
 */
const picture = { name: 'rash #1.png', mimeType: 'image/png', buffer: Buffer.from('picture') };

/**
 * Exact names are needed because "Attach File" and "Attach files" are different buttons on the
 * same page, and a loose match ignores case and accepts parts of a name.
 */
const buttonOf = (page: Page) => (name: string) => page.getByRole('button', { name, exact: true });

/**
 * Starts to wait for the chooser before the key press that opens it, and awaits it only
 * afterwards. The other order could miss the event.
 */
async function chooseFile(button: Locator, file: typeof picture) {
  const chooser = button.page().waitForEvent('filechooser');
  await button.press('Enter');
  await (await chooser).setFiles(file);
}

async function submit(page: Page) {
  await buttonOf(page)('Submit').click();
  await expect(page).toHaveURL('/settings/location');
}

/**
 * Creates the event inside the page, so the system clipboard is not involved. A scripted paste
 * inserts nothing by itself: the text appears only if the editor handles the event.
 */
const paste = (editor: Locator, text: string) =>
  editor.evaluate((element, pasted) => {
    const clipboardData = new DataTransfer();
    clipboardData.setData('text/plain', pasted);
    element.dispatchEvent(
      new ClipboardEvent('paste', { clipboardData, bubbles: true, cancelable: true }),
    );
  }, text);

test('marks on a picture and formatted text survive Next and Back, and are sent', async ({
  page,
  backend,
}) => {
  const button = buttonOf(page);
  // Collects the URLs of all requests. The editor's code must be absent from them until the page
  // that needs it is opened.
  const scripts: string[] = [];
  page.on('request', (request) => scripts.push(request.url()));
  await openApp(page, healthHistory);
  await expect(page.getByRole('textbox').first()).toBeVisible();
  expect(scripts.join()).not.toContain('RichTextEditor');
  await openPage(page, 'Show and describe');

  const editor = page.getByRole('textbox', { name: /care team/ });
  await editor.pressSequentially('Worse ');
  await button('Bold').press('Enter');
  // The button has to hand the focus back, because `keyboard.type` writes to whatever has it.
  await expect(editor).toBeFocused();
  await page.keyboard.type('at night');
  await page.keyboard.press('Control+b');
  // The single newline stays within the paragraph and is sent as two spaces and a line break. The
  // double one ends the paragraph, so the list starts after "since May".
  await page.keyboard.type('\nsince May\n\n');
  await button('Bulleted list').click();
  await page.keyboard.type('No penicillin\nCall ');
  await button('Phone link').click();
  await page.getByLabel('Phone Number').fill('+1 202 555 0199');
  await page.getByLabel('Display Text').fill('Ana');
  await expectAccessible(page);
  await page.keyboard.press('Enter');
  await expect(editor).toBeFocused();
  // The second newline leaves the list, so the pasted text follows it and the list keeps two
  // items.
  await page.keyboard.type(' first\n\n');
  // Text that looks like a Markdown link must stay text. It is sent with escaped brackets and
  // straight quotes, and the phone link remains the only link in the editor.
  await paste(editor, '[“Win”](javascript:alert(1))');
  expect(scripts.join()).toContain('RichTextEditor');

  const diagram = page.getByRole('img', { name: /^Picture/ });
  // This mark is removed by Clear. The next click has no position and so lands in the middle,
  // which is reported as 500 and 250.
  await diagram.click({ position: { x: 60, y: 170 } });
  await button('Clear').press('Enter');
  await diagram.click();
  await button('Next').click();
  await expect(button('Attach photo')).toBeVisible();
  await openPage(page, 'Show and describe');
  await expect(diagram).toHaveAccessibleName('Picture with 1 mark');
  await expect(editor.locator('strong')).toHaveText('at night');
  await expect(editor.getByRole('listitem')).toHaveText(['No penicillin', 'Call Ana first']);
  await expect(editor.getByRole('link')).toHaveAttribute('href', 'tel:+12025550199');

  await submit(page);
  const marksAt = (data: string) => ({ valueSampledData: { data } });
  expect(await reportedAnswers(backend)).toMatchObject({
    'pain-places': [
      {
        valueAttachment: {
          data: expect.stringMatching(/^data:image\/jpeg/),
          extension: [marksAt('500'), marksAt('250')],
        },
      },
    ],
    'care-notes': [
      {
        valueString:
          'Worse **at night**  \nsince May\n\n- No penicillin\n- Call [Ana](tel:+12025550199) first\n\n\\["Win"\\](javascript:alert(1))',
      },
    ],
  });
});

test('a file question shows an upload’s progress and errors, and its answer refers to the file', async ({
  page,
  backend,
}) => {
  const button = buttonOf(page);
  await openApp(page, healthHistory);
  await openPage(page, 'Photos and documents');
  const question = page.getByRole('group', { name: /your cough/ }).last();

  // The empty handler leaves the upload unanswered, so its progress stays on screen until the file
  // is removed.
  await page.route('**/public/upload', () => {}, { times: 1 });
  await chooseFile(button('Attach files'), picture);
  await expect(page.getByRole('progressbar', { name: /^Uploading\.\.\. \d+%/ })).toBeVisible();
  await expect(button('Submit')).toBeHidden();
  await expectAccessible(page);
  await button('Remove File').click();
  await expect(question).toHaveText('Attach files');

  const tooLarge = { status: 400, json: { message: 'File too large' } };
  await page.route('**/public/upload', (route) => route.fulfill(tooLarge), { times: 1 });
  await chooseFile(button('Attach files'), picture);
  await expect(question).toContainText('The file you have uploaded is too large.');

  // Both one-time routes are used up, so this upload reaches the backend. `toHaveText` compares
  // the whole text, so the error must be gone too.
  await chooseFile(button('Attach files'), picture);
  await expect(question).toHaveText(picture.name);
  await submit(page);
  expect(await reportedAnswers(backend)).toMatchObject({
    'cough-recording': [
      { valueReference: { reference: expect.stringMatching(/^DocumentReference\/.+/) } },
    ],
  });
});

test('a member can open an uploaded file by its link, and make an image public', async ({
  page,
  context,
  backend,
}) => {
  const button = buttonOf(page);
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openApp(page, healthHistory, { account: 'member' });
  await openPage(page, 'Photos and documents');

  await chooseFile(button('Attach files'), picture);
  const href = await page.getByRole('link', { name: picture.name }).getAttribute('href');
  expect(await (await page.request.get(href ?? '')).text()).toBe('picture');

  await chooseFile(button('Attach File'), picture);
  await button('Copy Content Tag to Clipboard').click();
  const readTag = () => page.evaluate(() => navigator.clipboard.readText());
  const imageTag = /^!IMG\{rash #1\.png\}\{(.+)\}$/;
  // The clipboard may be filled only after the click returns, so it is polled. From `!IMG{rash
  // #1.png}{abc}` the pattern takes `abc` as the id.
  await expect.poll(readTag).toMatch(imageTag);
  const [, id] = imageTag.exec(await readTag()) ?? [];
  await button('Make Image Public').click();
  await button('Restrict Image Access').click();
  await expect(button('Make Image Public')).toBeVisible();
  // Set only after two changes have succeeded, so that the third one fails and shows its message.
  await page.route(`**/DocumentReference/${id}`, (route) => route.abort());
  await button('Make Image Public').click();
  await expect(page.getByText('Access to the image could not be changed.').first()).toBeVisible();

  await submit(page);
  const requests = await backend.requests();
  const replace = { op: 'replace', path: '/securityLabel' };
  // Making the image public sends a label with the text "Public", and restricting it sends the
  // same operation without a value. The aborted third request never reached the backend, so it is
  // not listed.
  expect(requests.filter(({ method }) => method === 'PATCH').map(({ body }) => body)).toEqual([
    [{ ...replace, value: [expect.objectContaining({ text: 'Public' })] }],
    [replace],
  ]);
  expect(await reportedAnswers(backend)).toMatchObject({
    leaflet: [{ valueReference: { reference: `DocumentReference/${id}` } }],
  });
});

test('a photo of 5 MB is sent whole', async ({ page, backend }) => {
  const photo = {
    name: 'rash.jpg',
    mimeType: 'image/jpeg',
    buffer: Buffer.alloc(5_000_000, 'rash'),
  };
  await openApp(page, healthHistory);
  await openPage(page, 'Photos and documents');
  await chooseFile(buttonOf(page)('Attach photo'), photo);
  await expect(page.getByRole('link', { name: photo.name })).toBeVisible();
  await submit(page);
  const { 'rash-photo': answer } = await reportedAnswers(backend);
  const data = `data:image/jpeg;base64,${photo.buffer.toString('base64')}`;
  // Base64 turns the 5,000,000 bytes into 6,666,668 characters. Comparing first and asserting the
  // result keeps them out of the failure message.
  expect(answer[0].valueAttachment.data === data).toBe(true);
});
