using Corvanta.Look.Areas;

namespace Corvanta.MissionArea;

/// <summary>A signpost that pops up at an end of the area and points the way back.</summary>
public sealed class EndMarker(BackgroundScroller scroller, ScreenBoundsEventDispatcher dispatcher, bool isLeft)
    : Component
{
    const string Post = "Post";
    const int Order = 8;
    const float Below = -4.4f;

    static readonly StateChart chart = StateChart.Of(
        new KeyedClip("Waiting"),
        new KeyedClip("Start")
            .Part(Post)
            .Y((0, Below), (0.25f, 0, Ease.OutBack), (1.2f, 0), (1.5f, Below, Ease.InBack))
            .Turn((0, 0), (0.3f, 7), (0.5f, -7), (0.7f, 4), (0.9f, 0))
    );

    readonly Animator animator = new(chart);
    Beat? showing;

    protected override void OnCreated()
    {
        var side = isLeft ? -1 : 1;
        Object.Position = new Vector3(side * 6.6f, -5.4f, 0);
        Object.LocalScale = new Vector3(-side, 1, 1);
        Object.Put(Post, new SpriteRenderer(AreaFittings.Signpost) { Order = Order }, new Vector2(0, Below));
        Object.Add(animator);
    }

    protected override void OnEnabled() => scroller.EndReached += Show;

    protected override void OnDisabled() => scroller.EndReached -= Show;

    void Show(bool isLeftEnd)
    {
        if (isLeftEnd != isLeft || showing is { IsOver: false })
            return;
        showing = animator.Play("Start");
        dispatcher.UpdateBoundDragCounts(isLeft, !isLeft);
    }
}
