using SkiaSharp;
using static Corvanta.Look.Paper.Craft;
using Sounds = Corvanta.Games.Codes.Rubbish.RubbishAudioDB;

namespace Corvanta.Games.Codes.Rubbish;

/// <summary>Time as a cake that gets eaten. The last quarter of it is red.</summary>
sealed class CakeClock : Component
{
    public const float SecondsForSlice = 5;

    const int Slices = 12;
    const float Up = 7;
    const float Radius = 104;

    public static readonly Sheet Sheet = new("cake clock");

    static readonly Sprite face = Sheet.Add("face", DrawFace, lift: 9);
    static readonly IReadOnlyList<Sprite> cakes =
    [
        .. Enumerable.Range(1, Slices).Select(left => Sheet.Add($"{left} slices", c => DrawCake(c, left))),
    ];

    readonly SpriteRenderer cake = new(cakes[^1]) { Order = Beach.Hanging + 1 };
    Tween? coming;

    /// <summary>So many slices.</summary>
    public int Left { get; private set; } = Slices;

    public bool IsRunningOut => Left <= Slices / 4;

    public Beat ComeIn()
    {
        Sounds.ClockIn.Play();
        return coming = this.MoveTo(Beach.Clock, 0.6f).Eased(Ease.OutBack);
    }

    public void GoAway()
    {
        coming?.Kill();
        Sounds.Ticking.Stop();
        Sounds.ClockOut.Play();
        this.MoveTo(Beach.Clock + new Vector2(0, Up), 0.5f).Eased(Ease.InBack);
    }

    public void Refill()
    {
        Sounds.Ticking.Play();
        Left = Slices;
        Show();
    }

    /// <summary>One slice less.</summary>
    public void Bite()
    {
        Left--;
        Show();
        if (Left == Slices / 4)
            Sounds.Hurry.Play();
        if (IsRunningOut)
            this.PunchScale(0.08f, 0.5f, vibrato: 3);
        if (Left > 0)
            return;
        Sounds.Ticking.Stop();
        Sounds.TimeUp.Play();
    }

    protected override void OnCreated()
    {
        Object.Position = new Vector3(Beach.Clock + new Vector2(0, Up), 0);
        Object.Add(new SpriteRenderer(face) { Order = Beach.Hanging });
        Object.Put("Cake", cake);
        Object.Add(new Toy(() => Sounds.PickUp.Play()));
    }

    void Show()
    {
        cake.Object.IsOn = Left > 0;
        if (Left > 0)
            cake.Sprite = cakes[Left - 1];
    }

    static void DrawFace(SKCanvas c)
    {
        c.Thread(0, -700, -Radius);
        foreach (var side in (int[])[-1, 1])
            c.Cut(Oval(side * Radius * .62f, -Radius * .96f, Radius * .3f, Radius * .24f), Colour.Marigold, 4);
        c.Cut(Oval(0, 0, Radius), Colour.Teal, 9);
        c.Cut(Oval(0, 0, Radius * .82f), Colour.Cream, 3);
        c.Brad(0, 0, 8);
    }

    static void DrawCake(SKCanvas c, int left)
    {
        const float edge = Radius * .7f;
        var end = float.DegreesToRadians(359.9f * left / Slices);
        var (x, y, isLarge) = (edge * MathF.Sin(end), -edge * MathF.Cos(end), left > Slices / 2 ? 1 : 0);
        var slices = D($"M0 0 V{-edge} A{edge} {edge} 0 {isLarge} 1 {x} {y}Z");
        c.Cut(slices, left <= Slices / 4 ? Colour.Coral : Colour.Leaf, 2);
        c.Brad(0, 0, 8);
    }
}
