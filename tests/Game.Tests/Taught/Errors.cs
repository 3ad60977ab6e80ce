namespace Corvanta.Game.Tests;

/// <summary>Notes what counts as wrong, for a child that is never wrong.</summary>
sealed class Errors(PlayedGame game)
{
    string touched = "nothing";
    int known;

    public List<string> Faults { get; } = [];

    /// <summary>Before the game hears of a press.</summary>
    public void NoteTouch()
    {
        if (Input.PressBegan)
            touched = Picking.Front(Input.Position)?.Object.Path ?? "nothing";
    }

    public void Look()
    {
        // An earlier visit may have left something wrong there.
        if (game.Errors > known && !game.GoesOn)
            Faults.Add(
                $"At {Clock.Time:0.0} s it counts as wrong to touch {touched}, and \"{game.AskedNow}\" is asked."
            );
        known = game.Errors;
    }
}
