/*
 * Keeps three settings in Theatre's state and hands them out by reference, so that callers assign
 * to them directly; both flags start false, the position at FirstShelf.
 */
namespace Corvanta.Core;

/// <summary>What the story-book library is told before it opens.</summary>
public static class GameConstantsStoryBook
{
    public static Vector3 FirstShelf => new(-4.5f, 0, 0);

    public static ref bool SHOW_ALL_THE_STORY_BOOK_IN_WORLD => ref Kept.Of(false);
    public static ref bool SHOW_ALL_THE_BOOKS_WITH_DIVIDER => ref Kept.Of(false);
    public static ref Vector3 BOOK_SCROLLER_POSITION => ref Kept.Of(FirstShelf);

    static State Kept => Theatre.Keep<State>();

    sealed class State : Pigeonholes;
}
