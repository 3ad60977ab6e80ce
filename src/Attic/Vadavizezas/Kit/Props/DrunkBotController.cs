namespace Corvanta;

/// <summary>What a <see cref="DrunkBotController"/> needs of whoever lets the child swipe through an area.</summary>
public interface ISwipeFollower
{
    /// <summary>The child has swiped, and so taken the view back.</summary>
    event Action? CancelFollowing;

    bool interaction { get; set; }

    float lastX { get; set; }

    /// <summary>1 to the right, -1 to the left.</summary>
    int drunkbotDirection { get; set; }
}

/// <summary>A dizzy bot that runs past and then zigzags through an area, with the view in tow.</summary>
/// <param name="area">What scrolls.</param>
public sealed class DrunkBotController(ISwipeFollower swipeController, StageObject area) : Component, IPressed
{
    const float BASEZ = -0.011f;
    const float Wings = 15;
    const int Legs = 4;
    const string FirstScreen = "SignupLoginScn";

    bool hasRunBy;
    bool isFollowed;

    /// <summary>Falling heights: with each that it passes on its way down, it comes a little nearer.</summary>
    public List<float> YThresholds { get; } = [];

    public float lowestY { get; set; } = -5;

    public float highestY { get; set; }

    /// <summary>In units for each sixtieth of a second.</summary>
    public float Speed { get; set; } = 0.05f;

    /// <summary>The length of one leg of its zigzag.</summary>
    public float reboundDistance { get; set; } = 50;

    float Stride => Speed * Clock.Delta * Clock.FramesPerSecond;

    float Ground => Object.Parent?.Position.Z ?? 0;

    void IPressed.OnPressed(Pointer pointer)
    {
        if (hasRunBy)
            Scenes.Load(FirstScreen);
    }

    protected override void OnFirstFrame() => StartRoutine(Wander());

    protected override void Update()
    {
        for (var i = 0; i + 1 < YThresholds.Count; i++)
            if (Object.Position.Y > YThresholds[i + 1] && Object.Position.Y <= YThresholds[i])
                this.WorldZ(Ground + (i + 1) * BASEZ);
    }

    protected override void OnDestroyed() => swipeController.CancelFollowing -= LetGo;

    Story Wander()
    {
        yield return Wait.For(RunBy());
        var picture = Object.GetInChildren<Renderer>();
        yield return Wait.Until(() => picture?.IsInView ?? true);
        yield return Wait.For(BringIntoTheMiddle());
        for (var leg = 0; leg < Legs; leg++)
            yield return Wait.For(Zigzag(leg % 2 == 0 ? 1 : -1));
    }

    Story RunBy()
    {
        var size = Object.LocalScale;
        (Object.Position, Object.LocalScale) = (new Vector3(-Wings, (lowestY + highestY) / 2, Ground), size * 1.2f);
        for (; Object.Position.X < Wings; this.WorldXAdd(4 * Stride))
            yield return Wait.Frame;
        (Object.LocalScale, hasRunBy, isFollowed) = (size, true, true);
    }

    Story BringIntoTheMiddle()
    {
        swipeController.interaction = false;
        for (; Object.Position.X > 0 && Object.IsWithin(area); area.WorldXAdd(-Stride / 2))
            yield return Wait.Frame;
        (swipeController.interaction, swipeController.lastX) = (true, -1);
        swipeController.CancelFollowing += LetGo;
    }

    Story Zigzag(int way)
    {
        swipeController.drunkbotDirection = way;
        var climb = way / 2f;
        for (var covered = 0f; covered < reboundDistance; covered += Stride)
        {
            var y = Object.Position.Y;
            climb =
                y >= highestY ? -0.5f
                : y <= lowestY ? 0.5f
                : climb;
            Object.Position += new Vector3(way, climb, 0) * Stride;
            if (isFollowed)
                area.WorldXAdd(-0.8f * way * Stride);
            yield return Wait.Frame;
        }
    }

    void LetGo()
    {
        isFollowed = false;
        swipeController.CancelFollowing -= LetGo;
    }
}
