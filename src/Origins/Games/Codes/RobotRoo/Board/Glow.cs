namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>A frame of light: around a place that calls, and around the block that is chosen for it.</summary>
sealed class Glow(int order) : Component
{
    static readonly Rgba unlit = new(1, 1, 1, 0);

    readonly SpriteRenderer light = new(BoardParts.Glow) { Order = order, Colour = unlit };

    public bool IsLit
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    // It may have been lit when that began, or since.
    public void Blink(int times) => light.FadeTo(1, 0.25f).Times(2 * times).ThereAndBack().Then(Show);

    protected override void OnCreated() => Object.Add(light);

    void Show() => light.FadeTo(IsLit ? 1 : 0, 0.2f);
}
