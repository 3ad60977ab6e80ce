namespace Corvanta.Accounts;

/// <summary>A child's own face in its wagon. It sways, blinks, and jumps for joy; a photo does so as a flower.</summary>
sealed class Rider(float phase) : Component
{
    const float BlinkEvery = 3.7f;
    const float BlinkSeconds = .13f;

    readonly Image picture = new() { Catches = false };
    Bust? bust;
    double laughsUntil;

    /// <summary>In the order of the children.</summary>
    public static IEnumerable<Asset> OfTheFamily =>
        Enumerable.Range(0, Household.Children.Count).Select(child => PhotoOf(child) ?? (Asset)BustOf(child).Sheet);

    /// <summary>It has played for as long as it may today.</summary>
    public bool IsAsleep { get; set; }

    public void Show(int childIndex)
    {
        var photo = PhotoOf(childIndex);
        bust = photo == null ? BustOf(childIndex) : null;
        Object.Hold(photo ?? (Asset)bust!.Sheet);
        picture.Sprite = photo?.Flower ?? bust!.Smiling;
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
        if (bust != null)
            picture.Sprite =
                IsAsleep ? bust.Blinking
                : isLaughing ? bust.Laughing
                : time % BlinkEvery < BlinkSeconds ? bust.Blinking
                : bust.Smiling;
    }

    static ChildPhoto? PhotoOf(int childIndex) => Household.Avatars.GetPhotoForChildIndex(childIndex);

    static Bust BustOf(int childIndex) => AvatarPictures.BustOf(Household.Avatars.GetSpriteForChildIndex(childIndex));
}
