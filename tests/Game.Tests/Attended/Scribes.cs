namespace Corvanta.Game.Tests;

/// <summary>They know how a word is written, spelled and read out, and tell each fault once.</summary>
sealed class Scribes
{
    const int FramesBetweenLooks = Clock.FramesPerSecond / 2;

    readonly HashSet<string> told = [];
    PlayedGame? attended;
    Fingers fingers = null!;
    Spelling spelling = null!;
    Pens pens = null!;

    /// <summary>In every frame.</summary>
    public void Look(PlayedGame game)
    {
        if (attended != game)
            (attended, fingers, spelling, pens) = (game, new(game), new(game), new(game));
        fingers.Look();
        spelling.Look();
        var written = Clock.Frame % FramesBetweenLooks == 0 ? pens.Faults() : [];
        foreach (var fault in fingers.TakeFaults().Concat(spelling.TakeFaults()).Concat(written))
            if (told.Add(fault))
                Log.Error($"At {Clock.Time:0.0} s {fault}", game);
    }
}
