namespace Corvanta.WorldScreens;

/// <summary>
/// A drawing that turns into its surprise and back, picture by picture. It stands on its own foot, so that it can hop
/// and lean.
/// </summary>
public sealed class Flipbook(Sprite[] poses) : Component
{
    const float PosesASecond = 13;
    const float SurprisedSeconds = 0.9f;

    readonly SpriteRenderer paper = new(poses[0]);
    float surprise;

    /// <summary>Where it must be put, so that its drawing lies where it was drawn.</summary>
    public Vector2 Foot => Screen.Spot(0, 0) + Below(poses[0].Bounds);

    /// <summary>Its middle, wherever it is now.</summary>
    public Vector2 Middle => paper.Bounds.Centre;

    public Vector2 Top => new(Middle.X, paper.Bounds.Max.Y);

    /// <summary>From 0, as it stands there, to 1.</summary>
    public float Surprise
    {
        get => surprise;
        set => paper.Sprite = poses[(int)MathF.Round((surprise = value) * (poses.Length - 1))];
    }

    static float Seconds(int poses) => poses / PosesASecond;

    /// <summary>There and back.</summary>
    public Tween Turn(float rest = SurprisedSeconds) => TurnTo(1).Then(Tween.Rest(this, rest)).Then(TurnTo(0));

    /// <summary>Part of the way, and stays there.</summary>
    public Tween TurnTo(float goal) =>
        Tween.Of(this, () => Surprise, now => Surprise = now, goal, Seconds(poses.Length)).Eased(Ease.Linear);

    protected override void OnCreated()
    {
        Object.Put("Paper", paper, -Below(poses[0].Bounds)).Object.Add(new OutlineCollider());
    }

    static Vector2 Below(Box bounds) => new(bounds.Centre.X, bounds.Min.Y);
}
