namespace Corvanta.MissionArea;

/// <summary>The states of the door home.</summary>
static class DoorMoves
{
    public const string SlideUpAtStart = "DoorSlideUpAtStart";
    public const string SlideUp = "DoorSlideUp";
    public const string SlideDown = "DoorSlideDown";
    public const string Highlight = "DoorHighlight";
    public const string FadeOut = "DoorFadeOut";

    public const string Leaf = "Paper/Opening/Leaf";

    const string Rays = "Paper/Rays";

    const float Sunk = -4.4f;

    public static StateChart Chart { get; } =
        StateChart.Of(
            new KeyedClip("Shut"),
            new KeyedClip(SlideUpAtStart)
                .Part(Leaf)
                .Y((0, Sunk), (1.2f, Sunk), (1.8f, 0, Ease.InOutSine))
                .Part(Rays)
                .Scale((0, 1))
                .Turn((0, 0), (2.2f, -30, Ease.Linear)),
            new KeyedClip(SlideUp).Part(Leaf).Y((0.45f, 0, Ease.InOutSine)).Part(Rays).Scale((0.3f, 0, Ease.InBack)),
            new KeyedClip(SlideDown)
                .Part(Leaf)
                .Y((0.4f, Sunk, Ease.OutQuad))
                .Part(Rays)
                .Scale((0.35f, 1, Ease.OutBack))
                .Turn((0, 0), (5, -60, Ease.Linear)),
            new KeyedClip(Highlight)
                .Part(Rays)
                .Scale((0.3f, 1, Ease.OutBack), (0.7f, 0.9f), (1, 1), (1.4f, 0, Ease.InBack)),
            new KeyedClip(FadeOut).Part(Leaf).Y((0.2f, 0)).Part(Rays).Scale((0.4f, 0, Ease.InBack))
        );
}
