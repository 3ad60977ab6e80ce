namespace Corvanta.Zadarid;

/// <summary>
/// An endless list: every few seconds it goes on by an item, and what leaves above comes in again below. A finger can
/// turn it. Its items are the children of its panel.
/// </summary>
/// <param name="listStep">From one item to the next, in pixels.</param>
public sealed class AutoScrollUIList(float listStep = 50) : Component, IDragBegun, IDragged, IDragEnded
{
    const float SecondsToRead = 4;
    const float PixelsASecond = 30;

    float turned;
    float goal;
    double movesAt;
    bool isHeld;

    void IDragBegun.OnDragBegun(Pointer pointer) => isHeld = true;

    void IDragged.OnDragged(Pointer pointer) => Show(turned + pointer.Delta.Y);

    void IDragEnded.OnDragEnded(Pointer pointer)
    {
        isHeld = false;
        goal = listStep * MathF.Round(turned / listStep);
        LetRead();
    }

    protected override void OnFirstFrame()
    {
        Show(0);
        LetRead();
    }

    protected override void Update()
    {
        if (isHeld || Clock.Time < movesAt)
            return;
        if (turned == goal)
            goal += listStep;
        var way = goal - turned;
        Show(turned + Math.Clamp(way, -PixelsASecond * Clock.Delta, PixelsASecond * Clock.Delta));
        if (turned == goal)
            LetRead();
    }

    void LetRead() => movesAt = Clock.Time + SecondsToRead;

    void Show(float turn)
    {
        turned = turn;
        var length = listStep * Object.ChildCount;
        for (var item = 0; item < Object.ChildCount; item++)
        {
            var below = (((item + 0.5f) * listStep - turned) % length + length) % length;
            Object.Child(item).MoveYTo(length / 2 - below, local: true);
        }
    }
}
