/*
 * Mounts the kit page in a browser router, if the element `kit` exists.
 */
import { createRoot } from 'react-dom/client';
import { BrowserRouter } from 'react-router';
import { KitPage } from './KitPage';

const element = document.getElementById('kit');
if (element) {
  createRoot(element).render(
    <BrowserRouter>
      <KitPage />
    </BrowserRouter>,
  );
}
