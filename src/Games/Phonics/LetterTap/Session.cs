namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>What the game is busy with. Doors and hints go by it.</summary>
static class Session
{
    public enum State
    {
        /// <summary>It waits for the child.</summary>
        Idle,
        GoToIdle,
        TryTappingDoor,
        LetterAppearing,
        LetterSounding,
        DoorAnimating,
        ObjectAppearing,
        WordRepeating,

        /// <summary>A hint is being shown, which a tap may cut short.</summary>
        Scaffolding,
        StartTracing,
        FaultyTracing,
        ResolveTracing,
    }

    public static ref State ActiveState => ref Theatre.Keep<Kept>().Of(State.Idle);

    public static bool TakesTaps => ActiveState is State.Idle or State.Scaffolding;

    /// <summary>Something that has been found is said again, which may be cut short.</summary>
    public static bool IsRepeating => ActiveState is State.WordRepeating or State.LetterSounding;

    sealed class Kept : Pigeonholes;
}
