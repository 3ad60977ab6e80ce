using Corvanta.MissionArea.SpotTheBot;

namespace Corvanta.Dovodizudud.BotSystem;

/// <summary>The puzzle bot's one badge.</summary>
public sealed class PuzzleBotOptionController : Component
{
    const string Idle = "Motherboard_Idle";
    const string TapOnMe = "Motherboard_TapOnMe";
    const string Tap = "Motherboard_Tap";
    const string Closed = "Motherboard_Closed";
    const string Mended = "Motherboard_Closed_Success";

    static readonly StateChart states = new StateChart()
        .State(new KeyedClip(Idle).Turn((0, 0), (.8f, 3), (2.4f, -3), (3.2f, 0)).Looping())
        .State(new KeyedClip(TapOnMe).Scale((0, 1), (.3f, 1.14f), (.6f, 1), (.9f, 1.14f), (1.2f, 1)))
        .Then(Idle)
        .State(new KeyedClip(Tap).Scale((0, .88f), (.3f, 1.15f, Ease.OutBack)))
        .State(new KeyedClip(Closed).Turn((0, 0), (.15f, 8), (.3f, -8), (.45f, 5), (.6f, 0)))
        .State(new KeyedClip(Mended).Turn((0, 0), (.8f, -360, Ease.OutBack)));

    Animator animator = null!;

    public static Template Template { get; } =
        new("Puzzle", made => made.Add(new PuzzleBotOptionController()).Build(), OfferPictures.Motherboard.Sheet);

    public void UpdateOrder(int change) => Object.Need<SortingGroup>().Order += change;

    public void ShowHint() => animator.Play(TapOnMe);

    public void PlayOnTap() => animator.Play(Tap);

    public Story PlayOnRejection()
    {
        yield return animator.Play(Closed);
    }

    public Story PlayOnSuccess()
    {
        yield return animator.Play(Mended);
    }

    void Build()
    {
        var badge = Object.Put("Icon", new SpriteRenderer(OfferPictures.Motherboard.Sprite));
        animator = badge.Object.Add(new Animator(states));
        Object.Add(new SortingGroup());
        Object.Add(new CircleCollider(1.15f * GameIcon.Radius / Screen.PixelsPerUnit));
        Object.Add(new STBInputHandler(STBInputType.OptionInput));
        Object.Add(Cue.Hint().While(() => animator.StateName == TapOnMe));
    }
}
