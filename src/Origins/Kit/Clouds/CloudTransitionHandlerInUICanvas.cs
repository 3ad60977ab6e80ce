using Corvanta.Look.Screens;

namespace Corvanta.Zadarid;

/// <summary>
/// The clouds that cover a change of scene in the classic half: banks of them drift in from both sides, and out again.
/// A child who has to wait can tap sparkles out of them.
/// </summary>
public sealed class CloudTransitionHandlerInUICanvas() : Cover(gathering, clearing), IPressed
{
    /// <summary>The usual time in which they come, or go.</summary>
    public const float Seconds = 1;

    const float FriendsPatience = 0.4f;
    const float SecondsBetweenBursts = 0.5f;
    const float PerchHeight = 190;
    const float RowsApart = 234;
    const int Rows = 6;

    // So much later than the first comes the last of them.
    const float Lateness = 0.3f;

    static readonly SoundClip gathering = SoundClip.At("Effects/clouds-drift.ogg");
    static readonly SoundClip clearing = SoundClip.At("Effects/cloud-puff.ogg");
    static readonly SoundClip burst = SoundClip.At("Effects/sparkle.ogg");

    readonly List<StageObject> banks = [];
    StageObject perch = null!;
    double lastBurst = double.NegativeInfinity;

    /// <summary>Those that hide the stage, if any do.</summary>
    public static CloudTransitionHandlerInUICanvas? cloudTransitionHandlerInUICanvas =>
        Find.All<CloudTransitionHandlerInUICanvas>().Find(clouds => clouds.Opening < 1);

    public static Asset[] Needs => [CloudCoverParts.Sheet, gathering, clearing, burst];

    /// <summary>Closed at once, in place of those that have come with the child: it sees one cover go, not two.</summary>
    public void TakeOver()
    {
        Shut();
        foreach (var before in Find.All<Cover>())
            if (before is CloudTransitionHandlerInUICanvas or PaperCover && before != this && before.Opening < 0.1f)
            {
                if (before is CloudTransitionHandlerInUICanvas)
                    WaitOn(before);
                before.Object.Destroy();
            }
    }

    /// <summary>They leave. Over when they are gone.</summary>
    [Operation]
    public Beat ClearCloud() => Open(Seconds);

    void IPressed.OnPressed(Pointer pointer)
    {
        pointer.Sparkle();
        if (Clock.RealTime - lastBurst < SecondsBetweenBursts)
            return;
        lastBurst = Clock.RealTime;
        Object.Need<SoundSource>().Overlay(burst);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var need in Needs)
            Object.Hold(need);
        for (var row = 0; row < Rows; row++)
        {
            // Behind the foremost bank.
            if (row == Rows - 1)
                perch = new StageObject("Perch", Object);
            banks.Add(Piece(Object, CloudCoverParts.Banks[row % CloudCoverParts.Banks.Count]).Object);
        }
        Arrange();
    }

    protected override void Arrange()
    {
        // Whoever takes over before the first frame shuts what is not there yet.
        if (banks.Count < Rows)
            return;
        const float way = Screen.Width + 2 * CloudCoverParts.EndWidth;
        var time = (float)Clock.UnscaledTime;
        foreach (var (row, bank) in banks.Index())
        {
            bank.IsOn = Opening < 1;
            var delay = Lateness * row / (Rows - 1);
            var gone = Math.Clamp((Opening - delay) / (1 - Lateness), 0, 1);
            var drifted = (1 - MathF.Cos(MathF.PI * gone)) / 2;
            var side = row % 2 == 0 ? -1 : 1;
            var floating = new Vector2(16 * MathF.Sin(0.8f * time + row), 7 * MathF.Sin(1.3f * time + 2 * row));
            bank.LocalPosition = new Vector3(
                side * way * drifted + floating.X,
                Screen.Height + 10 - row * RowsApart + floating.Y,
                0
            );
        }
        perch.LocalPosition = banks[^1].LocalPosition + new Vector3(0, PerchHeight, 0);
        ShowFriends(perch, FriendsPatience);
    }
}
