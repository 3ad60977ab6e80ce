namespace Corvanta.Accounts;

/// <summary>A child's own face in its wagon. It sways, blinks, and jumps for joy.</summary>
sealed class Rider(float phase) : Component
{
    const float BlinkEvery = 3.7f;
    const float BlinkSeconds = .13f;

    readonly Image picture = new() { Catches = false };
    Bust? bust;
    double laughsUntil;

    /// <summary>In the order of the children.</summary>
    public static IEnumerable<Bust> OfTheFamily => Enumerable.Range(0, Household.Children.Count).Select(BustOf);

    /// <summary>It has played for as long as it may today.</summary>
    public bool IsAsleep { get; set; }

    public void Show(int childIndex)
    {
        bust = BustOf(childIndex);
        Object.Hold(bust.Sheet);
        picture.Sprite = bust.Smiling;
    }

    public void Laugh(float seconds) => laughsUntil = Clock.Time + seconds;

    protected override void OnCreated() => Object.Add(picture);

    protected override void Update()
    {
        var time = (float)Clock.Time + phase;
        var isLaughing = Clock.Time < laughsUntil;
        Object.LocalAngle =
            IsAsleep ? 9 + MathF.Sin(.8f * time)
            : isLaughing ? 6 * MathF.Sin(11 * time)
            : 2.5f * MathF.Sin(1.5f * time);
        picture.Sprite =
            IsAsleep ? bust?.Blinking
            : isLaughing ? bust?.Laughing
            : time % BlinkEvery < BlinkSeconds ? bust?.Blinking
            : bust?.Smiling;
    }

    static Bust BustOf(int childIndex) => AvatarPictures.BustOf(Household.Avatars.GetSpriteForChildIndex(childIndex));
}
