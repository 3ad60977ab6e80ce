namespace Corvanta.Games.Town.StampingCrab;

/// <summary>What the coach calls over the sand.</summary>
public enum StampLines
{
    // Filled in by authoring/lines/make.
    Tickles = 0,
    FellOff = 1,
    WontStay = 2,
    SaySlowly = 3,
    OneMore = 4,
    LettersGone = 8,
    BeachBall = 9,
    WordsRun = 11,
    Pellix = 12,
    TideIsIn = 13,
    Pancake = 14,
}
