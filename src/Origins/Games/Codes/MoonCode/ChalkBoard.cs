using SkiaSharp;
using static Corvanta.Look.Paper.Craft;
using Sounds = Corvanta.Games.Codes.MoonCode.MoonSounds;

namespace Corvanta.Games.Codes.MoonCode;

/// <summary>The slate on which a child writes the digit that it has heard.</summary>
sealed class ChalkBoard() : WritingSheet(MoonBase.Board, sponge, new(-2.75f, -2.05f))
{
    const float Side = 560;
    const float Chalk = 0.42f;

    static readonly Vector2 stroke = new(0, 0.9f);

    public static readonly Sheet Sheet = new("moon slate");

    static readonly Sprite board = Sheet.Add("board", DrawBoard, lift: 15);
    static readonly Sprite sponge = Sheet.Add("sponge", DrawSponge, lift: 9);

    public override Rgba Ink => Colour.Cream;

    protected override Rgba Shown => "#8FB3B5";

    protected override Rgba Faint => "#4F7480";

    protected override Rgba Proud => Colour.Marigold;

    /// <summary>How one writes here, and not what: the hand draws a plain line, whatever the digit is.</summary>
    public Story ShowHow(FUEHand hand)
    {
        if (HasInk)
            yield break;
        var middle = Object.Position.AsVector2();
        var line = Object.Put("Line", new PaperLine(Chalk) { Colour = Shown, Order = MoonBase.Board + 20 });
        yield return hand.Trace(this, [middle + stroke, middle - stroke], place => line.Add(place - middle));
        line.Object.Destroy();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Add(new SpriteRenderer(board) { Order = MoonBase.Board });
        Object.Add(new BoxCollider { Size = new Vector2(Side / 120) });
    }

    protected override void Sound(PenSound sound)
    {
        switch (sound)
        {
            case PenSound.Writes:
                Sounds.SFX_SmallBlast.Play();
                break;
            case PenSound.Rests:
                Sounds.SFX_SmallBlast.FadeOut(0.2f);
                break;
            case PenSound.Calls or PenSound.EraserComes:
                Sounds.SFX_PopIn.Play();
                break;
            case PenSound.EraserGoes:
                Sounds.SFX_PopOut.Play();
                break;
            case PenSound.Erases:
                Sounds.FinalSFX_FastZing_2.Play();
                break;
        }
    }

    static void DrawBoard(SKCanvas c)
    {
        const float half = Side / 2;
        foreach (var side in (int[])[-1, 1])
            c.Cut(
                Poly(8, side * 190 - 22, 160, side * 190 + 22, 160, side * 230 + 26, 430, side * 230 - 26, 430),
                Tone(Colour.Marigold, -.35f),
                8,
                Wood(Colour.Ink, 9, .3f, true)
            );
        c.Cut(
            Poly(40, -half - 40, -half - 40, half + 40, -half - 36, half + 34, half + 40, -half - 36, half + 36),
            Colour.Marigold,
            0,
            Dots(Tone(Colour.Marigold, .3f), 5, 40, .5f)
        );
        using (c.InHole(Box(-half, -half, Side, Side, 30), "#27404F", 10))
        {
            c.Fill(
                Blob(-half * .8f, -half * .4f, 0, -half * .8f, half * .8f, 0, 0, half * .6f),
                Colour.Cream,
                .06f,
                26
            );
            // Between these two the digits stand.
            foreach (var height in new[] { 0, .665f })
            {
                var y = -(WritingModel.BaseLine + WritingModel.FontSize * height) * 120;
                for (var x = -220; x < 220; x += 44)
                    c.Ink(Line(x, y, x + 24, y), "#4F7480", 5);
            }
        }
        foreach (var x in (float[])[-half - 20, half + 20])
        foreach (var y in (float[])[-half - 18, half + 18])
            c.Brad(x, y, 9);
    }

    static void DrawSponge(SKCanvas c)
    {
        c.Cut(Scallop(0, 0, 84, 14, .04f), Colour.Cream, 0);
        c.Cut(Move(Box(-52, -32, 104, 64, 16), 0, 0, 1, -14), Colour.Rose, 4, Dots(Colour.Coral, 5, 22, .5f));
    }
}
