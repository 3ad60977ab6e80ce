namespace Corvanta.Game.Tests;

/// <summary>A child that knows everything else chooses something wrong.</summary>
static class Mistake
{
    const int FramesOfADrag = 40;
    const float UntilJudged = 8;

    /// <summary>Once, and not with the first question if there are others.</summary>
    /// <returns>What was asked; none where nothing could be chosen, or it did not count at once.</returns>
    public static Question? MakeOne(GameRehearsal game, PlayedGame played)
    {
        var first = played.Taught.Count() > 1 ? played.Taught.First() : null;
        Sighting? wrong = null;
        game.Show.LetPlay(
            Temper.Clever,
            until: () => played.IsDestroyed || played.IsLeaving || (wrong = Find(played, first)) != null
        );
        if (wrong is not { } chosen)
            return null;
        var (asked, errors, finger) = (played.AskedNow, played.Errors, new Finger(game.Show));
        finger.Press(chosen.OnScreen);
        if (chosen.Cue.Gesture is Gesture.Drag { To: var place })
            finger.MoveTo(Sight.Centre(place), FramesOfADrag);
        finger.Release();
        game.Show.Play(UntilJudged);
        return played.Errors > errors ? asked : null;
    }

    static Sighting? Find(PlayedGame played, Question? first)
    {
        if (played.AskedNow is not { } asked || asked == first || !played.IsChoosing)
            return null;
        if (!InputController.InputAvailable || Input.IsPressed)
            return null;
        return Sighting
            .All(cue =>
                cue is { Role: CueRole.Wrong, Gesture: Gesture.Press or Gesture.Drag }
                && cue.Object.Get<IChoice>() is { } choice
                && choice.Means != asked.Wanted
            )
            .Cast<Sighting?>()
            .FirstOrDefault();
    }
}
