/*
 * Builds small standalone HTML pages as strings. The shell carries its styles and the font's CSS
 * inline, and challanPage fills it with a status line and a form. That form has no action, so it
 * posts back to the address from which the page was loaded.
 */
import { dmSans } from '@/assets/dmSans';

/**
 * The content goes in as markup below the heading, so a caller passes whole elements.
 */
export const page = (title: string, content: string) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>
  ${dmSans}
  body { font: 16px/1.5 'DM Sans', sans-serif; color: #070c1a; max-width: 26rem; margin: 0 auto; padding: 2rem 1.25rem; }
  h1 { font-size: 1.4rem; }
  button { font: inherit; width: 100%; margin-top: 0.75rem; padding: 0.75rem; border: 1px solid #6840fd; border-radius: 0.5rem; background: #6840fd; color: #fff; }
  input { font: inherit; box-sizing: border-box; width: 100%; padding: 0.75rem; border: 1px solid #98a2b3; border-radius: 0.5rem; }
  button.second { background: #fff; color: #6840fd; }
</style>
<h1>${title}</h1>
${content}
</html>`;

/** The public page on which a traffic fine is paid by its number. */
export const challanPage = (answer = 'Paste the number of your challan, and pay the fine.') =>
  page(
    'Traffic police',
    `<p role="status">${answer}</p><form method="post">
      <label>Challan number <input name="number" required></label><button>Pay challan</button></form>`,
  );
