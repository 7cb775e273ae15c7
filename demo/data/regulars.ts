/*
 * Makes up the people who fill the demo clubs, as two fixed lists, one English and one French.
 * Each list is built once, when the module loads, from plain names that become records with an id
 * and a picture, and a club then gets the list that fits its language.
 */
import { idOf } from '../kit/ids.ts';
import { avatarPicture } from '../pictures/addresses.ts';
import type { Club } from './clubs.ts';

/** Somebody who fills classes and writes comments, and has no account to sign in with. */
type Regular = {
  id: string;
  firstname: string;
  lastname: string;
  gender: 'female' | 'male';
  avatarURL: string;
};

/**
 * Splits at a comma and any blanks after it, so the names may run over several lines.
 */
const people = (gender: Regular['gender'], names: string): Regular[] =>
  names.split(/,\s+/).map((name) => {
    // Keeps the first two words only, so each name has to be one first name and one last name.
    const [firstname = '', lastname = ''] = name.split(' ');
    const avatarURL = avatarPicture(name, gender);
    // The id is a hash of the name: it stays the same at every start, and a repeated name would
    // repeat the id.
    return { id: idOf('regular', name), firstname, lastname, gender, avatarURL };
  });

/**
 * Never returns 0, which suffices because no last name occurs twice within a list.
 */
const byLastname = (one: Regular, other: Regular) => (one.lastname < other.lastname ? -1 : 1);

/**
 * Sorting mixes the women and the men, who would otherwise stand in two blocks.
 */
const english = [
  ...people(
    'female',
    `Priya Nair, Hannah Whitlock, Zoe Adeyemi, Freya Dunmore, Mei Tanaka, Carys Bevan, Amara Osei,
    Isla Rennick, Nadia Karim, Ruth Pellow, Elena Petrova, Josie Hartnell, Tamsin Yeo, Grace Mutua,
    Orla Keane, Lucy Fairbank, Sana Iqbal, Bea Collings`,
  ),
  ...people(
    'male',
    `Owen Treloar, Marcus Bell, Dev Sandhu, Callum Frayne, Jonah Weiss, Tariq Aziz, Ewan Lockhart,
    Luis Ortega, Peter Gadd, Femi Lawal, Rhys Jenkin, Harvey Stroud, Anton Marek, Joel Underhill,
    Kenji Mori, Declan Voss, Ollie Crane, Idris Quaye`,
  ),
].sort(byLastname);

const french = [
  ...people(
    'female',
    `Manon Girard, Chloé Vasseur, Salomé Perrin, Yasmine Belkacem, Agathe Morel, Lucie Tran,
    Fatou Ndiaye, Margaux Colin, Élise Rambert, Nora Chevalier, Jeanne Aubry, Maud Lefort,
    Anaïs Costa, Solène Huet, Clara Imbert, Odile Fabre, Lina Saadi, Rose Delmas`,
  ),
  ...people(
    'male',
    `Théo Lambert, Karim Mansour, Baptiste Roche, Julien Pasquier, Malik Traoré, Étienne Blanc,
    Romain Guillot, Adrien Weber, Samuel Nguyen, Victor Joly, Mathis Carrel, Gaël Evrard,
    Bastien Ollier, Rémi Texier, Nassim Amrani, Loïc Kerjean, Denis Vidal, Pablo Serra`,
  ),
].sort(byLastname);

/**
 * Clubs in Spanish or Portuguese get the English list too. Callers share the array itself, so sort
 * or change a copy.
 */
export const regularsOf = (club: Club): Regular[] => (club.language === 'fr' ? french : english);
