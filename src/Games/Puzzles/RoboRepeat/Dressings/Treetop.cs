/*
 * Stages the game around a nest, with sprites and looks on one static sheet and stories that yield
 * waits. Furnish must run before Celebrate, since it stores the layers to be tinted and the moon
 * to be lowered. BringIn serves one side per call and plays the sound for the left side only.
 * Celebrate turns the scene to night, puts the guests to sleep one by one and hands over to
 * WakeAll, which wakes them and lets them nap again.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;
using Sounds = Corvanta.Dovodizudud.RoboRepeat.RoboRepeatAudioDB.Clips;

namespace Corvanta.Dovodizudud.RoboRepeat;

/// <summary>Ducklings hop in along two branches, and into a nest. Nettle puts them to bed.</summary>
sealed class Treetop : Dressing
{
    const float Way = 6;
    const float NestSize = .72f;

    /// <summary>
    /// Must stay above the other static fields that add to it, as they are set in the order they
    /// are written.
    /// </summary>
    static readonly Sheet sheet = Puppet.NewSheet("nest-repeat");
    static readonly Puppet nettle = Gnome.On(sheet);
    static readonly Look[] looks =
    [
        sheet.AddDuckling("yolk", Colour.Marigold, wearsEgg: true),
        sheet.AddDuckling("pond", Colour.Egg, wearsEgg: false),
        sheet.AddDuckling("peach", Colour.Rose, wearsEgg: true),
    ];

    static readonly Sprite sky = sheet.Add("sky", DrawSky, area: Sheet.WholeScreen);
    static readonly Sprite branches = sheet.Add("branches", DrawBranches, area: Sheet.WholeScreen);
    static readonly Sprite back = sheet.Add("nest back", DrawNestBack, area: new SKRect(-360, -240, 360, 600));
    static readonly Sprite front = sheet.Add("nest", c => RepeatParts.Nest(c, 0, 0, NestSize, front: true));
    static readonly Sprite bud = sheet.Add("bud", DrawBud, lift: 5);
    static readonly Sprite blossom = sheet.Add("blossom", DrawBlossom, lift: 5);
    static readonly Sprite moon = sheet.Add("moon", DrawMoon, lift: 9);

    static readonly Vector2 moonHook = Screen.Spot(1420, 330);
    static readonly Rgba night = "#5E78FF";

    /// <summary>
    /// The layers that take the night tint; the moon is left out and keeps its colour.
    /// </summary>
    readonly List<SpriteRenderer> scenery = [];
    StageObject? sleepyMoon;

    public override string Paper => Colour.Leaf;
    public override string PartyHabit => "nap";
    public override Sheet Sheet => sheet;
    public override Sprite PlatformBack => back;
    public override Sprite PlatformFront => front;
    public override float StandHeight => 0.5f;
    public override float PartySize => 1.5f;
    public override Look[] Looks => looks;
    public override Actor Host { get; } = new Actor(nettle).SpeaksAs("Nettle");
    public override Sounds Task => Sounds.Dialogue_DuckGnome1;
    public override Sounds LastWords => Sounds.Dialogue_DuckGnome2;
    protected override Sprite DarkLamp => bud;
    protected override Sprite BrightLamp => blossom;

    public override void Furnish(StageObject stage)
    {
        scenery.Add(stage.Put("Sky", new SpriteRenderer(sky), Screen.Spot(0, 0)));
        // Waits 5 units above its hook until Celebrate lowers it.
        sleepyMoon = stage.Put("Moon", new SpriteRenderer(moon), moonHook + new Vector2(0, 5)).Object;
        scenery.Add(stage.Put("Branches", new SpriteRenderer(branches), Screen.Spot(0, 0)));
    }

    public override Story BringIn(IReadOnlyList<Chatterer> newcomers, bool fromLeft)
    {
        // They come from both sides at once, and quack as one flock.
        if (fromLeft)
            Sounds.SFX_Quack.Play();
        foreach (var each in newcomers)
            each.Play("carried");
        // Each duckling takes 0.2 seconds longer than the one before, 1.8, 2.0, 2.2 and so on, so
        // they arrive in turn and the wait lasts as long as the slowest.
        yield return Wait.All([
            .. newcomers.Select((each, i) => each.ComeFrom(new(fromLeft ? -Way : Way, 0), 1.8f + .2f * i, hops: 5)),
        ]);
        foreach (var each in newcomers)
            each.Play("idle");
    }

    // Two rows, close together.
    public override Vector2 PlaceOf(int pair, bool isLeft) =>
        new(0.85f * (pair - 2) + (isLeft ? -0.2f : 0.2f), isLeft ? 0.85f : 0.3f);

    public override Story Celebrate(IReadOnlyList<Chatterer> guests, StageObject party)
    {
        // Neither the tint nor the moon is waited for; both run on while the ducklings fall
        // asleep.
        foreach (var layer in scenery)
            layer.TintTo(night, 3);
        sleepyMoon!.MoveTo(moonHook, 1.6f).Eased(Ease.OutBack);
        Host.Play("sleep");
        // The wait is inside the loop, so six guests take 1.8 seconds to fall asleep.
        foreach (var guest in guests)
        {
            guest.Play("nap");
            yield return Wait.Seconds(0.3f);
        }
        // Rocks without end and must not be yielded, or the story would stop here.
        party.TurnTo(2, 1.5f).Eased(Ease.InOutSine).ThereAndBack().Forever();
        yield return Wait.Seconds(1);
        yield return Wait.For(WakeAll(guests));
        yield return Wait.Seconds(1.2f);
    }

    // There is always one that is not tired.
    Story WakeAll(IReadOnlyList<Chatterer> guests)
    {
        // The middle guest: index 3 of six, or 0 of one. The list must not be empty.
        var rascal = guests[guests.Count / 2];
        rascal.Play("wonder");
        yield return Wait.Seconds(0.8f);
        Sounds.SFX_Quack.Play();
        rascal.ScaleBy(1.5f, 0.3f).Eased(Ease.OutBack).ThereAndBack();
        rascal.Play("glad");
        yield return Wait.Seconds(0.4f);
        Host.Play("surprise");
        foreach (var guest in guests)
            guest.Play("glad");
        Sounds.SFX_Quack.Play();
        yield return Wait.Seconds(1.7f);
        Host.Play("sleep");
        foreach (var guest in guests)
            guest.Play("nap");
    }

    static void DrawSky(SKCanvas c)
    {
        Backdrop.Sky(c, "#F7D98E", "#FBEBC0");
        Backdrop.Hills(c, "#C9D8A8", 9, 7, null, 900, 840, 930, 860, 920, 850);
        Backdrop.Hills(c, "#A9CDBD", 9, 7, null, 1010, 1060, 990, 1040, 1000, 1050);
        foreach (
            var (x, y, r) in new[] { (330f, 60f, 190f), (700f, -20f, 150f), (1240f, -30f, 170f), (1600f, 70f, 200f) }
        )
            c.Cut(Leafy(x, y, r, r * .66f, 11, 3), Tone(Colour.Leaf, .42f), 6, Leaves(Colour.Moss, 40, .2f));
        c.LampGlow(Screen.Width, Screen.Height, .34f, .2f);
    }

    static void DrawBranches(SKCanvas c)
    {
        // A twig for the buds.
        c.Cut(Strip(D("M540 154 Q960 62 1380 154"), 20), Colour.Bark, 7, Wood(Colour.Ink, 9, .3f));
        c.Ground(250, 1160, 500, .3f);
        c.Cut(
            D("M-40 1140 Q260 1110 620 1160 T1300 1150 T1960 1130 V1260 H-40Z"),
            Colour.Moss,
            8,
            Leaves(Colour.Pine, 54, .3f)
        );
        // DrawBranch describes only the left side; the mirror turns x into 1920 - x, so the tip at
        // 640 comes back at 1280.
        BothSides(c, 1920, DrawBranch);
    }

    static void DrawBranch(SKCanvas c)
    {
        c.Cut(Strip(D("M-60 700 Q240 640 640 668"), 54), Colour.Bark, 10, Wood(Colour.Ink, 11, .3f));
        c.Cut(Strip(D("M420 664 Q560 700 630 770"), 22), Colour.Bark, 6);
        foreach (
            var (x, y, r, turn) in new[]
            {
                (640f, 668f, 60f, 70f),
                (636f, 776f, 52f, 150f),
                (470f, 700f, 46f, 200f),
                (150f, 712f, 50f, 170f),
            }
        )
            c.Cut(Move(Faces.Feather(r * 1.5f, r * .5f), x, y, 1, -turn), Colour.Leaf, 4);
    }

    static void BothSides(SKCanvas c, float width, Action<SKCanvas> draw)
    {
        draw(c);
        // The scope opens after the first drawing, so only the second is mirrored.
        using var _ = c.At(width, 0, -1);
        draw(c);
    }

    static void DrawNestBack(SKCanvas c)
    {
        // The trunk's top at 40 is hidden by the front of the nest, which reaches down to 70 *
        // 0.72, about 50.
        c.Cut(D("M-70 40 Q-60 300 -110 620 H110 Q60 300 70 40Z"), Colour.Bark, 9, Wood(Colour.Ink, 12, .3f));
        RepeatParts.Nest(c, 0, 0, NestSize, front: false);
    }

    static void DrawBud(SKCanvas c)
    {
        c.Thread(0, 0, 40);
        // The thread ends at 40 and the bud starts at 37. The blossom hangs on a thread of the
        // same length, so one can take the other's place without a jump.
        c.Cut(Oval(0, 62, 19, 25), Colour.Moss, 3);
        c.Cut(Oval(0, 76, 10, 12), Colour.Rose, 2);
    }

    static void DrawBlossom(SKCanvas c)
    {
        c.Thread(0, 0, 40);
        c.Cut(Scallop(0, 64, 36, 6, .2f), Colour.Rose, 3);
        c.Cut(Oval(0, 64, 13), Colour.Marigold, 2);
    }

    static void DrawMoon(SKCanvas c)
    {
        // The thread goes up 400, more than the hook's 330 from the upper edge, so its end stays
        // out of sight.
        c.Thread(0, -400, -60);
        // The second disc bites off the right side: at mid-height the crescent runs from -92 to
        // about -34.
        c.Cut(Minus(Oval(0, 0, 92), Oval(42, -18, 78)), Colour.Cream, 8, Dots(Colour.Sand, 5, 30, .8f));
    }
}
