/*
 * Draws a member's photo with a valid address, with an expired one, and as a skeleton. The first
 * two differ only in `uriExpiresAt`, so any difference between them comes from that date.
 */
import { MemberPhotoUI } from "../../basics/member-photo/MemberPhotoUI.tsx";
import { MemberPhotoSkeleton } from "./MemberPhoto.tsx";

const box = { width: 120, height: 120 };
/**
 * A data URI, so the examples need no request for the picture.
 */
const portrait =
  "data:image/svg+xml,%3Csvg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 1 1'%3E%3Crect width='1' height='1' fill='%23357'/%3E%3C/svg%3E";
const name = { givenName: "Mira", familyName: "Halvorsen" };

export const memberPhotoExamples = {
  "A photo": (
    <div style={box}>
      <MemberPhotoUI photo={{ uri: portrait, uriExpiresAt: "2999-01-01T00:00:00Z" }} name={name} />
    </div>
  ),
  "Its address has expired": (
    <div style={box}>
      <MemberPhotoUI photo={{ uri: portrait, uriExpiresAt: "2020-01-01T00:00:00Z" }} name={name} />
    </div>
  ),
  Loading: (
    <div style={box}>
      <MemberPhotoSkeleton />
    </div>
  ),
};
