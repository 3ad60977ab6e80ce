namespace Corvanta.Games.Toybox.TapTheHatGame;

/// <summary>Somewhere to pop up from: a drawer, a magic box, a heap of sand.</summary>
/// <param name="At">Where the feet of whoever hides there are.</param>
/// <param name="Front">What covers them, drawn from that place.</param>
/// <param name="Back">The dark behind it. Such a place is only to be seen while it is open.</param>
sealed record Hideout(Vector2 At, Sprite Front, Sprite? Back = null)
{
    public const int Inside = 2;

    readonly List<StageObject> paper = [];

    public void PutOn(StageObject stage)
    {
        if (Back != null)
            paper.Add(stage.Put("Back", new SpriteRenderer(Back) { Order = Inside - 1 }, At).Object);
        paper.Add(stage.Put("Front", new SpriteRenderer(Front) { Order = Inside + 1 }, At).Object);
        Close();
    }

    public void Open() => paper.ForEach(part => part.IsOn = true);

    public void Close()
    {
        if (Back != null)
            paper.ForEach(part => part.IsOn = false);
    }
}
