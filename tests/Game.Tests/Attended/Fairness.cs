namespace Corvanta.Game.Tests;

/// <summary>Who has erred once, with more than one thing to choose from, still knows something of what is asked.</summary>
sealed class Fairness(PlayedGame game)
{
    int known;
    float? before;

    /// <summary>In every frame.</summary>
    public void Look()
    {
        if (game.Errors > known && game is { IsChoosing: true, ShareNow: 0 } && before is null or 1 && Choices() > 1)
            Attendance.Complain(
                $"one of {Choices()} answers was wrong, and nothing of \"{game.AskedNow}\" counts as known."
            );
        (known, before) = (game.Errors, game.ShareNow);
    }

    static int Choices() =>
        Sighting
            .All(cue => cue.Role is CueRole.Wanted or CueRole.Wrong && cue.Object.Get<IChoice>() != null)
            .Select(sighting => sighting.Cue.Object)
            .Distinct()
            .Count();
}
