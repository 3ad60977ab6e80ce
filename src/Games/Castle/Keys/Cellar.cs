using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Castle.KeysGame;

/// <summary>Below a castle, by the light of two torches and the moon.</summary>
sealed class Cellar : Lair
{
    const string Wall = "#6A5F86";

    readonly Sprite leg;

    public Cellar()
        : base("castle") => leg = Sheet.Add("leg", DrawLeg, lift: 5);

    public override Puppet Hero => HeroPuppet.Knight;

    public override (Vector2, float) HeroStand => (Screen.Spot(300, 1130), 1.46f);

    public override (Vector2, float)[] Chests =>
        [(Screen.Spot(750, 982), 1.06f), (Screen.Spot(1220, 842), 1.06f), (Screen.Spot(1650, 712), 1.02f)];

    protected override string Hollow => "#3A2540";

    // Up the steps from chest to chest, and head first into the last one. Only his boots look out.
    public override Story RollAway(Hero hero, IReadOnlyList<Chest> chests)
    {
        foreach (var chest in chests)
            yield return Wait.For(BounceOff(chest, hero));
        var last = chests[^1];
        hero.Object.IsOn = false;
        StageObject[] legs = [PutLeg(last, -1), PutLeg(last, 1)];
        yield return Wait.Seconds(0.5f);
        NakedKnightAudioDB.knightEmbarrassed1.Play();
        foreach (var (i, leg) in legs.Index())
            leg.TurnBy(i == 0 ? 34 : -34, 0.16f).Eased(Ease.InOutSine).ThereAndBack().Times(12).After(i * 0.16f);
        last.PunchTurn(3, 1.8f, vibrato: 8);
        yield return Wait.Seconds(2.2f);
        foreach (var leg in legs)
            leg.Destroy();
        hero.Object.IsOn = true;
        NakedKnightAudioDB.particleBurst.Play();
        Particles.Burst(ParticleKind.Confetti, last.Rim);
        yield return hero.BounceTo(Screen.Spot(960, 1130), 3.4f, 1);
        NakedKnightAudioDB.bounce.Play();
        Particles.Burst(ParticleKind.Dust, Screen.Spot(960, 1130));
        NakedKnightAudioDB.knightRejoice.Play();
        yield return hero.Play("cheer");
        hero.Play("proud");
    }

    StageObject PutLeg(Chest chest, int side) =>
        chest
            .Object.Put("Leg", new SpriteRenderer(leg) { Order = chest.Inside }, new Vector2(side * 0.4f, 1.1f))
            .Object;

    protected override void DrawRoom(SKCanvas c)
    {
        c.Cut(Box(-20, -20, 1960, 1240, 0), Wall, 0, Prints.Bricks("#544A70", 130, 62, .55f), 0);
        foreach (var x in new[] { 330f, 960f, 1590f })
            DrawVault(c, x);
        DrawWindow(c);
        DrawTorch(c, 650, 470, 1);
        DrawTorch(c, 1276, 330, .9f);
        c.Cut(Box(-20, 890, 1960, 340, 0), "#5A4C70", 12, Prints.Bricks("#463A5C", 190, 74, .5f));
        foreach (var (x, y, w) in new[] { (1560f, 720f, 520f), (1290f, 850f, 1060f), (1230f, 990f, 1480f) })
        {
            c.Cut(Box(x - w / 2, y, w + 400, 600, 6), "#9487AE", 12, Prints.Bricks("#766A94", 150, 66, .5f));
            c.Cut(Box(x - w / 2 - 16, y - 12, w + 430, 34, 7), "#B9ADCB", 7);
        }
        Backdrop.Glow(c, 1240, 660, 620, .26f, "#FFC27A");
    }

    protected override void DrawFront(SKCanvas c)
    {
        foreach (var (x, size, kind) in new[] { (1800f, 130f, 3), (1900f, 170f, 4) })
            c.Cut(
                Blob(x - size, 1240, x - size * .7f, 1130, x, 1100, x + size * .7f, 1140, x + size, 1240),
                "#2A2A4C",
                14
            );
    }

    protected override void DrawBoard(SKCanvas c)
    {
        foreach (var side in new[] { -1, 1 })
            for (var link = 0; link < 9; link++)
                c.Cut(
                    Minus(Oval(side * 540, -190 - link * 44, 15, 26), Oval(side * 540, -190 - link * 44, 6, 16)),
                    "#8F86A8",
                    4
                );
        c.Cut(Poly(26, -660, -176, 660, -180, 654, 176, -656, 180), Colour.Bark, 14, Wood(Colour.Ink, 22, .3f));
        c.Cut(
            Poly(18, -630, -148, 630, -152, 624, 148, -626, 152),
            Tone(Colour.Kraft, .12f),
            4,
            Wood(Colour.Bark, 20, .25f)
        );
        foreach (var (x, y) in new[] { (-636f, -156f), (636f, -158f), (-634f, 158f), (632f, 156f) })
            c.Brad(x, y, 9);
    }

    static void DrawTorch(SKCanvas c, float x, float y, float s)
    {
        Backdrop.Glow(c, x, y - 70 * s, 430 * s, .5f, "#FFB860");
        using var _ = c.At(x, y, s);
        c.Cut(Strip(D("M0 60 Q0 90 -34 96"), 12), Colour.Ink, 4);
        c.Cut(Poly(5, -26, -30, 26, -30, 12, 84, -12, 84), Colour.Bark, 6, Wood(Colour.Ink, 8, .4f, true));
        c.Cut(
            D(
                "M-40 -26 C-60 -80 -16 -90 -14 -150 C20 -130 10 -104 26 -96 C30 -108 32 -116 30 -128 C64 -96 56 -50 38 -26Z"
            ),
            Colour.Coral,
            5
        );
        c.Cut(D("M-22 -26 C-32 -62 -4 -70 0 -106 C24 -84 34 -56 20 -26Z"), Colour.Marigold, 3);
        c.Cut(D("M-9 -26 C-12 -46 2 -50 4 -68 C16 -52 16 -40 9 -26Z"), Colour.Cream, 2);
        c.Cut(Box(-38, -38, 76, 20, 7), "#8F86A8", 4);
    }

    // Of somebody who stands on his head.
    static void DrawLeg(SKCanvas c)
    {
        c.Cut(Box(-25, -122, 50, 150, 14), Colour.Cream, 5, Dots(Colour.Coral, 5, 22, .8f));
        c.Cut(D("M-29 -108 H29 L31 -160 Q34 -186 66 -190 L70 -212 H-31 Q-38 -160 -29 -108Z"), "#B9B3CB", 6);
        c.Cut(Box(-33, -118, 66, 20, 7), "#D9D4E4", 3);
    }

    static void DrawVault(SKCanvas c, float x)
    {
        const float Width = 560;
        using (c.InHole(Craft.Arch(x, 900, Width, 790), "#40365C", 16))
            Prints.Bricks("#352C50", 110, 54, .6f)(c, new SKRect(x - Width / 2, 90, x + Width / 2, 900));
        c.Cut(
            Minus(Craft.Arch(x, 900, Width + 70, 830), Craft.Arch(x, 910, Width, 790)),
            "#8A7DA6",
            10,
            Stripes("#6F638C", 6, 54, 90, .5f)
        );
    }

    static void DrawWindow(SKCanvas c)
    {
        c.Cut(Craft.Arch(330, 420, 190, 250), "#8A7DA6", 5);
        using (c.InHole(Craft.Arch(330, 414, 152, 226), "#9FC6D8", 12))
            c.Cut(Oval(352, 270, 40), "#FFF0C8", 3);
        foreach (var bar in new[] { -1, 0, 1 })
            c.Cut(Box(330 + bar * 44 - 5, 190, 10, 224, 3), Colour.Ink, 4);
        c.Fill(D("M256 414 H404 L620 1120 H150Z"), "#CFE6EE", .12f, 20);
    }
}
