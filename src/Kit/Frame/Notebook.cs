namespace Corvanta.Kit;

/// <summary>
/// All that a game has written down of its questions until the last is answered, as it is stored with the child. Nothing
/// else may keep a half-played game.
/// </summary>
public sealed class Notebook
{
    /// <summary>What the child has done, or the hand for it, each with what belongs to it: a letter with its colour.</summary>
    public Dictionary<string, string> Deeds = [];

    /// <summary>What was decided when the child first came: an order, a hero. None of it is play.</summary>
    public Dictionary<string, string> Decisions = [];

    /// <summary>How the question goes that was begun last.</summary>
    public Answering? Open;

    public void Clear()
    {
        Deeds.Clear();
        Decisions.Clear();
        Open = null;
    }
}
