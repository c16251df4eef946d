/*
 * Sample content for the container: one row with two texts in an area of two columns, and below it
 * a row with a captioned picture in an area of one column.
 */
import { CustomContentContainer } from "./CustomContentContainer.tsx";

/**
 * Each becomes an entry of its own in the first area. Between them they show a definition list, a
 * paragraph with a link and a bullet list, as Markup styles them.
 */
const texts = [
  "<dl><dt>Monday to Thursday</dt><dd>1:00 PM – 11:30 PM</dd><dt>Friday, Saturday</dt><dd>11:00 AM – 1:30 AM</dd><dt>Sunday, public holidays</dt><dd>10:00 AM – 11:00 PM</dd></dl>",
  '<p>Tram 4 and 9 stop at <b>Speicherkai</b>, as the <a href="https://maps.example/">map</a> shows.</p><ul><li>Step-free from the quay</li><li>The lift to screens 3 to 6 is beside the box office</li></ul>',
];
const picture = "/media/pictures/promotion/hall.svg";

export const customContentContainerExamples = {
  "Texts and a picture": (
    <CustomContentContainer
      rows={[
        {
          areas: [
            {
              numberOfColumns: 2,
              contents: texts.map((htmlContent) => ({
                contentType: "RichTextEditor" as const,
                htmlContent,
              })),
            },
          ],
        },
        {
          areas: [
            {
              numberOfColumns: 1,
              contents: [
                {
                  contentType: "Image",
                  url: picture,
                  altText: "The large hall",
                  caption: "Hall 1 has 412 seats and an organ",
                },
              ],
            },
          ],
        },
      ]}
    />
  ),
};
