namespace Corvanta.WorldScreens;

/// <summary>
/// A drawing that turns into its surprise and back, picture by picture. It stands on its own foot, so that it can hop
/// and lean.
/// </summary>
/// <param name="aloft">The same without a shadow on the ground, for what can fly.</param>
public sealed class Flipbook(Sprite[] poses, Sprite[] aloft) : Component
{
    const float PosesASecond = 13;
    const float SurprisedSeconds = 0.9f;
    const float SmallestTarget = 1.2f;

    StageObject thread = null!;
    float surprise;

    public SpriteRenderer Paper { get; } = new(poses[0]);

    /// <summary>Where it must be put, so that its drawing lies where it was drawn.</summary>
    public Vector2 Foot => Screen.Spot(0, 0) + Below(poses[0].Bounds);

    /// <summary>Its middle, wherever it is now.</summary>
    public Vector2 Middle => Paper.Bounds.Centre;

    public Vector2 Top => new(Middle.X, Paper.Bounds.Max.Y);

    /// <summary>From 0, as it stands there, to 1.</summary>
    public float Surprise
    {
        get => surprise;
        set
        {
            surprise = value;
            var shown = IsAloft && aloft.Length > 0 ? aloft : poses;
            var pose = shown[(int)MathF.Round(value * (poses.Length - 1))];
            // On a first visit, the moves come a little later than the thing.
            Paper.Sprite = pose.IsLoaded ? pose : poses[0];
        }
    }

    /// <summary>It is carried through the air on a thread, and leaves its shadow behind.</summary>
    public bool IsAloft
    {
        get => thread.IsOn;
        set
        {
            thread.IsOn = value;
            Surprise = surprise;
        }
    }

    static float Seconds(int poses) => poses / PosesASecond;

    /// <summary>There and back.</summary>
    public Tween Turn(float rest = SurprisedSeconds) => TurnTo(1).Then(Tween.Rest(this, rest)).Then(TurnTo(0));

    /// <summary>Part of the way, and stays there.</summary>
    public Tween TurnTo(float goal) =>
        Tween.Of(this, () => Surprise, now => Surprise = now, goal, Seconds(poses.Length)).Eased(Ease.Linear);

    protected override void OnCreated()
    {
        var bounds = poses[0].Bounds;
        // Tied on behind its head.
        thread = Object
            .Put("Thread", new SpriteRenderer(WorldScreenMenu.Thread), new Vector2(0, 0.8f * bounds.Height))
            .Object;
        thread.IsOn = false;
        Object.Put("Paper", Paper, -Below(bounds)).Object.Add(new OutlineCollider());
        // A finger beside the paper means it too, unless it lies on that of another.
        Object
            .Put("Around", new SpriteRenderer { Order = -1 }, new Vector2(0, bounds.Height / 2))
            .Object.Add(new BoxCollider { Size = Vector2.Max(bounds.Size, new(SmallestTarget)) });
    }

    static Vector2 Below(Box bounds) => new(bounds.Centre.X, bounds.Min.Y);
}
