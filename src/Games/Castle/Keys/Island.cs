using Corvanta.Look.Games.LetterChoir;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Castle.KeysGame;

/// <summary>A beach below a sleepy volcano, in the evening.</summary>
sealed class Island : Lair
{
    static readonly Vector2 launch = Screen.Spot(1130, 690);
    static readonly Vector2 horizon = Screen.Spot(800, 590);

    readonly Sprite wave;

    public Island()
        : base("pirate")
    {
        wave = Sheet.Add("wave", DrawWave, lift: 3);
        Thief =
        [
            Sheet.Add("crab left", c => Presenters.Crab(c, 0, 0, 1, step: 9)),
            Sheet.Add("crab right", c => Presenters.Crab(c, 0, 0, 1, step: -9)),
        ];
    }

    public override Sprite[] Thief { get; }

    public override float ThiefSize => 1;

    public override Vector2 ThiefBelow => new(0, -1.05f);

    public override Puppet Hero => HeroPuppet.Pirate;

    public override (Vector2, float) HeroStand => (Screen.Spot(270, 1140), 1.42f);

    public override (Vector2, float)[] Chests =>
        [(Screen.Spot(760, 1000), 1.06f), (Screen.Spot(1190, 880), 0.98f), (Screen.Spot(1600, 1010), 1.06f)];

    protected override string Hollow => "#C79A5E";

    // Into the chest that stands nearest to the water, and out to sea with it. Its lid is the sail.
    public override Story RollAway(Hero hero, IReadOnlyList<Chest> chests)
    {
        yield return Wait.For(BounceOff(chests[0], hero));
        var boat = chests[1];
        yield return Wait.For(BounceOff(boat, hero));
        hero.Order = boat.Inside;
        hero.Object.SetParent(boat.Object);
        hero.MoveTo(new Vector2(0, 0.4f), 0.3f, local: true);
        hero.Play("cheer");
        NakedKnightAudioDB.knightRejoice.Play();
        yield return Wait.Seconds(0.9f);

        NakedKnightAudioDB.ChestSlideUp.Play();
        boat.ScaleTo(0.72f, 0.8f);
        yield return boat.JumpTo(launch, 0.9f, 0.8f).Eased(Ease.Linear);
        boat.Object.Put("Wave", new SpriteRenderer(wave) { Order = boat.Inside + 2 });
        Particles.Burst(ParticleKind.Splash with { Burst = 30 }, launch);
        boat.TurnTo(5, 0.9f).Eased(Ease.InOutSine).ThereAndBack().Forever();
        hero.Play("wave");
        boat.ScaleTo(0.46f, 6).Eased(Ease.InOutSine);
        boat.MoveTo(horizon, 6).Eased(Ease.InOutSine);
        yield return Wait.Seconds(2.4f);
        hero.Play("wave");
        yield return Wait.Seconds(2.6f);
        hero.Play("cheer");
    }

    protected override void DrawRoom(SKCanvas c)
    {
        Backdrop.Sky(c, "#B8537C", "#FBC48F", 560);
        c.Cut(Oval(1010, 420, 150), "#FFE3A0", 8, null, 1, .5f);
        using (c.At(420, 520))
            DrawVolcano(c);
        Backdrop.WaveEdge(c, 500, "#7A4B86", 230, 8, 30, 8, Prints.Ripples("#F0A9B0", 70, .5f));
        c.Fill(Blob(960, 520, 1060, 520, 1110, 600, 1010, 680, 900, 600), "#FFE3A0", .4f, 16);
        Backdrop.WaveEdge(c, 580, "#5F3D78", 260, 9, 130, 8, Prints.Ripples("#E9A7B0", 80, .4f));
        foreach (
            var (x, y, w, h, kind, colour) in new[]
            {
                (1790f, 620f, 230f, 170f, 3, "#2F6A56"),
                (1600f, 690f, 130f, 86f, 6, Colour.Moss),
                (60f, 680f, 190f, 130f, 5, "#2F6A56"),
            }
        )
            c.Cut(Leafy(x, y, w, h, 11, kind), colour, 11, Leaves(Tone(colour, .25f), 50, .45f));
        Backdrop.Hills(c, "#F6CF86", 12, 10, Flecks("#CB9660", 240, 5, 9), 740, 760, 730, 740, 760, 700, 700);
        ChoirParts.Palm(c, 1800, 820, .96f, -1);
    }

    protected override void DrawFront(SKCanvas c)
    {
        foreach (var (x, size, kind) in new[] { (-30f, 120f, 2), (1900f, 150f, 5), (1740f, 80f, 7) })
            c.Cut(Leafy(x, 1230, size * 1.2f, size * .7f, 9, kind), "#1F3F4A", 14, Leaves(Colour.Teal, 44, .35f));
    }

    // An old map, rolled at its ends.
    protected override void DrawBoard(SKCanvas c)
    {
        foreach (var side in new[] { -1, 1 })
            c.Thread(side * 560, -560, -160);
        c.Cut(
            D(
                "M-640 -150 Q-400 -186 0 -160 Q400 -134 646 -168 Q620 0 650 176 Q300 150 0 176 Q-340 200 -650 170 Q-618 0 -640 -150Z"
            ),
            "#FBE8C0",
            14,
            (k, _) =>
            {
                k.Ink(D("M-600 -110 Q-300 -146 0 -120 Q400 -100 610 -130"), Colour.Kraft, 4, .4f);
                k.Ink(D("M-600 130 Q-300 160 0 136 Q400 110 610 136"), Colour.Kraft, 4, .4f);
            }
        );
        foreach (var side in new[] { -1, 1 })
            c.Cut(
                D(
                    $"M{side * 646} -166 Q{side * 620} 0 {side * 650} 174 Q{side * 606} 180 {side * 590} 168 Q{side * 566} 0 {side * 588} -160 Q{side * 610} -172 {side * 646} -166Z"
                ),
                "#EFCF95",
                7,
                Stripes(Colour.Kraft, 4, 22, 0, .3f)
            );
    }

    // It hides the foot of a floating chest.
    static void DrawWave(SKCanvas c) =>
        c.Cut(
            D(
                "M-250 16 Q-206 -34 -170 2 Q-130 -40 -88 0 Q-44 -40 0 0 Q44 -40 88 0 Q130 -40 170 2 Q206 -34 250 16 "
                    + "Q140 64 0 60 Q-140 64 -250 16Z"
            ),
            "#5F3D78",
            4,
            Prints.Ripples("#E9A7B0", 40, .5f)
        );

    static void DrawVolcano(SKCanvas c)
    {
        var mountain = Poly(18, -420, 30, -120, -250, -40, -270, 60, -266, 120, -240, 440, 30);
        c.Cut(mountain, "#8E4D74", 9, Stripes("#A35F84", 9, 60, 14, .35f));
        c.Cut(
            And(
                mountain,
                D(
                    "M-300 -400 H300 V-190 H150 Q110 -150 86 -176 Q60 -214 30 -140 Q0 -110 -16 -160 Q-40 -204 -70 -150 Q-100 -130 -130 -190 H-300Z"
                )
            ),
            Colour.Coral,
            4
        );
        foreach (var (x, y, r) in new[] { (-20f, -330f, 40f), (30f, -380f, 52f) })
            c.Cut(Oval(x, y, r * 1.2f, r), "#E9A7B0", 6);
    }
}
