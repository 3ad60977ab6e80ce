namespace Corvanta.Games.Town.StampingCrab;

/// <summary>A word on driftwood. The wave washes a group of letters out of it, and the coach stamps them in again.</summary>
/// <param name="group">The letters that can get lost.</param>
sealed partial class BeachWord(Item word, string group) : InteractableObject
{
    const float Size = 0.7f;
    const float Margin = 0.6f;
    const float Height = 1.12f;

    static readonly Rgba gone = Rgba.Clear;

    readonly TextRenderer letters = new(word.Text, Size) { Order = 2 };
    readonly SortingGroup layer = new() { Order = Beach.Words };
    readonly BoxCollider area = new();
    readonly int start = Math.Max(0, word.Text.IndexOf(group, StringComparison.OrdinalIgnoreCase));
    StageObject body = null!;
    SpriteRenderer gap = null!;

    public Item Means => word;

    /// <summary>Where the stamp comes down.</summary>
    public Vector2 GapPlace => gap.Object.Position.AsVector2();

    /// <summary>The coach has been told to stamp it.</summary>
    public bool IsTaken { get; private set; }

    /// <summary>A crab brings it, or has just thrown it.</summary>
    public bool IsOnItsWay => layer.Order >= Beach.Carried;

    public Action<BeachWord>? Touched { get; set; }

    public int Layer
    {
        set => layer.Order = value;
    }

    /// <summary>The letters are gone.</summary>
    public void Wash()
    {
        gap.Object.IsOn = true;
        letters.Tint(start, group.Length, gone);
    }

    /// <summary>They are there again.</summary>
    public void Fill(Rgba colour)
    {
        gap.Object.IsOn = false;
        letters.Tint(start, group.Length, colour);
        this.PunchScale(new Vector2(0.12f, -0.16f), 0.5f, vibrato: 5);
    }

    /// <summary>Other letters than its own slip out of the gap again.</summary>
    public Story Reject(string stamped)
    {
        TextRenderer misfit = new(stamped, Size) { Order = 3, Colour = Colour.Coral };
        var slipping = body.Put("Misfit", misfit, gap.Object.LocalPosition.AsVector2()).Object;
        slipping.LocalScale = new Vector3(Math.Min(1, gap.LocalBounds.Width / misfit.Width));
        yield return Wait.Seconds(0.5f);
        this.PunchTurn(7, 0.7f, vibrato: 6);
        StampSounds.LettersSlip.Play();
        slipping.TurnBy(-70, 0.7f);
        yield return slipping.JumpTo(GapPlace - new Vector2(-0.5f, 1.5f), 0.7f, 0.7f);
        slipping.Destroy();
    }

    /// <summary>It is this piece's turn to sound; without one, that of the whole word.</summary>
    public void Shine(int from = 0, int length = int.MaxValue)
    {
        letters.Tint(0, word.Text.Length, Colour.Ink);
        letters.Tint(from, Math.Min(length, word.Text.Length), Colour.Coral);
    }

    /// <summary>From now on it waits for the coach.</summary>
    public void Take()
    {
        (IsTaken, Role) = (true, CueRole.Toy);
        KeepStill();
        this.PunchScale(0.1f, 0.4f, vibrato: 4);
    }

    /// <summary>Here!</summary>
    public Tween Call() => this.PunchScale(0.12f, 0.7f, vibrato: 4);

    /// <summary>What stays of it in the sand.</summary>
    public TextRenderer Print(string colour) => new(word.Text, Size) { Order = Beach.Printed, Colour = colour };

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        var width = letters.Width + Margin;
        area.Size = new(Math.Max(width, 1.5f), Height);
        Object.Add(layer);
        Object.Add(area);
        body = new StageObject("Body", Object);
        body.Put("Plank", Stretched(Beach.Plank, new Vector2(width, Height)));
        var missing = letters.Characters.Slice(start, group.Length);
        var (left, right) = (missing[0].Box.Min.X, missing[^1].Box.Max.X);
        gap = Stretched(Beach.Gap, new Vector2(right - left + 0.08f, 0.78f));
        gap.Order = 1;
        body.Put("Gap", gap, new Vector2((left + right) / 2, 0)).Object.IsOn = false;
        body.Put("Letters", letters);
    }

    protected override void Update() => area.Offset = body.LocalPosition.AsVector2();

    protected override void OnStartPointerDown()
    {
        StampSounds.Touch.Play();
        if (!IsTaken && Touched != null)
            Touched(this);
        else
            Call();
    }

    static SpriteRenderer Stretched(Sprite sprite, Vector2 size) =>
        new(sprite) { Size = size, Fill = SpriteFill.Sliced };
}
