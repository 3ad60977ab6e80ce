using Sounds = Corvanta.Games.Words.BunnyGarden.OriginAudioDataDaderIravi;

namespace Corvanta.Games.Words.BunnyGarden;

/// <summary>Under a card: whoever sweeps it from left to right hears what the word is made of.</summary>
sealed class ReadingSlider : InteractableObject
{
    /// <summary>Half the length of its track.</summary>
    public const float Reach = 1.75f;

    // Its handle covers the end of the track then, and the whole word has been heard.
    const float Near = 0.45f;

    readonly StageObject end;
    readonly PaperLine read = new(0.17f)
    {
        Colour = Colour.Coral,
        Order = 2,
        Lift = 0,
    };

    public ReadingSlider(StageObject end)
    {
        this.end = end;
        (AutoReturn, DropTarget, Role) = (false, end, CueRole.Wanted);
    }

    /// <summary>How far it has come, from its middle.</summary>
    public float Way => Object.LocalPosition.X;

    public bool IsAtEnd { get; private set; }

    /// <summary>To a finger that is not on it.</summary>
    public void Follow(Vector2 finger) => Object.Position = OnPostDrag(new Vector3(finger, 0));

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Add(new SpriteRenderer(BurrowScenery.Handle) { Order = 3 });
        Object.Add(new CircleCollider(0.75f));
        Object.Parent!.Put("Read", read);
    }

    protected override void OnStartPointerDown() => Sounds.Sprouts.Play();

    // It keeps to its track, and never goes back.
    protected override Vector3 OnPostDrag(Vector3 position)
    {
        var x = Math.Min(Math.Max(position.X, Object.Position.X), end.Position.X);
        if (end.Position.X - x < Near)
            Arrive();
        return Object.Position with { X = x };
    }

    protected override void LateUpdate()
    {
        base.LateUpdate();
        read.Add(Object.LocalPosition.AsVector2());
    }

    void Arrive() => (IsAtEnd, DropTarget, Role) = (true, null, CueRole.Toy);
}
