namespace Corvanta.Games.Magic.Tracing;

/// <summary>A small sign with a pale word. Once that is painted it is bright, and is heard at every tap.</summary>
sealed class Sign(TraceWord word, Sprite board) : Component
{
    static readonly Rgba pale = "#DDB27C";

    readonly TextRenderer text = new(word.Written.Text, 1)
    {
        Area = new Vector2(2.2f, 1.3f),
        AutoSize = (0.3f, 1.1f),
        Colour = pale,
        Order = 1,
    };
    readonly Tappable tappable = new();

    public TraceWord Word => word;

    public bool IsPainted { get; private set; }

    /// <summary>Called at a tap, while the child may choose.</summary>
    public Action? Chosen { get; set; }

    public Beat Tap() => tappable.Tap();

    /// <summary>It asks to be chosen.</summary>
    public void Beckon()
    {
        Pop();
        var hint = Object.Add(Cue.Hint());
        Tween.Rest(this, 0.7f).Then(hint.Destroy);
    }

    void Pop()
    {
        WordTraceAudioDB.BoardScale.Play();
        Object.PunchScale(0.16f, 0.5f, vibrato: 3);
    }

    public void Paint()
    {
        IsPainted = true;
        text.Colour = Colour.Coral;
        var star = Object.Put(
            "Star",
            new SpriteRenderer(Street.Star) { Order = 2 },
            Street.SignMiddle + new Vector2(1.2f, 0.8f)
        );
        star.Object.LocalScale = Vector3.UnitZ;
        star.ScaleTo(1, 0.4f).Eased(Ease.OutBack);
        Pop();
    }

    /// <summary>In the light of its lamp, while its word is said.</summary>
    public void Shine()
    {
        var light = Object.Put("Shine", new SpriteRenderer(Street.Shine) { Order = -1, IsLit = false });
        light.Object.LocalScale = Vector3.UnitZ;
        light.ScaleTo(1, 0.5f).Eased(Ease.OutBack);
        Pop();
    }

    protected override void OnCreated()
    {
        Object.Add(new SortingGroup { Order = 2 });
        Object.Add(new SpriteRenderer(board));
        Object.Add(tappable);
        Object.Put("Word", text, Street.SignMiddle);
        tappable.Tapped.Add(Answer);
        if (word.Shown.Image != null)
            new StageObject("Top", Object) { LocalPosition = new Vector3(Street.SignTop, 0) }.PutPicture(
                word.Shown.Image,
                size: 1.25f
            );
    }

    void Answer()
    {
        WordTraceAudioDB.Tap.Play();
        Object.PunchScale(0.1f, 0.4f, vibrato: 3);
        Chosen?.Invoke();
        if (IsPainted)
            text.DoAudioHighlight(word.Shown.Audio, text, Colour.Teal, Colour.Cream);
    }
}
