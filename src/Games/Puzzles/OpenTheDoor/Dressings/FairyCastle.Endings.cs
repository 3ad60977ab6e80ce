/*
 * Plays the end of the game, once all stones are awake: the stones are spoken from left to right,
 * then the door opens on a scene. Celebrate picks one of two stories. Travel shows a landscape and
 * flies the host to the doorway, and Surprise shows a room with a busy unicorn in it. Both put
 * their scene behind the wings before they open them. Surprise also keeps the unicorn in a field,
 * and PlayOn reads it afterwards to let the child play with her.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;
using Sounds = Corvanta.Dovodizudud.OpenTheDoor.OpenTheDoorAudioDB.Clips;

namespace Corvanta.Dovodizudud.OpenTheDoor;

// What is behind the door: a place to go to, or somebody who is not dressed for visitors.
sealed partial class FairyCastle
{
    // Endings are counted on from here: below it, the door leads to another place.
    const int FirstVisit = 6;

    /// <summary>
    /// One puppet design, drawn on the same sheet as the castle; Surprise makes an actor from it.
    /// </summary>
    static readonly Puppet duchess = Duchess.On(sheet);

    /// <summary>
    /// Static fields are set in the order of the text, so these sprites must stay above the two
    /// tables that hold them.
    /// </summary>
    static readonly Sprite hall = Beyond("hall", DrawHall);
    static readonly Sprite mountains = Beyond("mountains", DrawMountains);
    static readonly Sprite forest = Beyond("forest", DrawForest);
    static readonly Sprite room = Beyond("room", DrawRoom);
    static readonly Sprite tub = sheet.Add("tub", DrawTub, lift: 8);
    static readonly Sprite chair = sheet.Add("chair", DrawChair, lift: 8);
    static readonly Sprite table = sheet.Add("table", DrawTable, lift: 8);
    static readonly Sprite water = sheet.Add("water", DrawWater, lift: 3);

    /// <summary>
    /// The index is the ending's number, so a new entry in the middle renumbers those after it.
    /// Numbers from FirstVisit on belong to the visits, which leaves room for six places.
    /// </summary>
    static readonly Ending[] endings =
    [
        new("Castle", hall, Sounds.Dialogue_FairyCastle),
        new("Tea", hall, Sounds.Dialogue_FairyTea),
        new("Peaks", mountains, Sounds.Dialogue_FairyMountain),
        new("Forest", forest, Sounds.Dialogue_FairyForest),
    ];

    /// <summary>
    /// The words in the third column are looks of the duchess's hat and right arm, and must be
    /// spelled as in her parts.
    /// </summary>
    static readonly Visit[] visits =
    [
        new("Shower", tub, "cap brush", Sounds.Dialogue_GoodHeavens, Sounds.SFX_UnicornShowerLoop),
        new("Chair", chair, "curlers", Sounds.Dialogue_OhMy, Sounds.SFX_UnicornHummingLoop),
        new("Mirror", table, "comb", Sounds.Dialogue_ExcuseMe, Sounds.SFX_UnicornMirrorLoop),
    ];

    /// <summary>Each with its number.</summary>
    public static IReadOnlyList<(int Ending, string Name)> EndingNames { get; } =
    [.. endings.Select((ending, i) => (i, ending.Name)), .. visits.Select((visit, i) => (FirstVisit + i, visit.Name))];

    /// <summary>
    /// Stays null unless Surprise has run; that is how PlayOn knows whether she is there.
    /// </summary>
    Actor? lady;

    /// <summary>A tester's choice; without one, chance decides.</summary>
    public int? DebugEnding { get; set; }

    /// <summary>
    /// Each stone finishes its word before the next begins. The music then fades without being
    /// waited for, so it sinks away under the opening door.
    /// </summary>
    public override Story Celebrate(IReadOnlyList<Stone> stones)
    {
        foreach (var (i, stone) in stones.OrderBy(stone => stone.Object.Position.X).Index())
        {
            Sounds.SFX_EndSequence.FromTake(i).Play();
            yield return stone.Say();
        }
        Sounds.Audio_EnchantedValley.FadeOut(4);
        var isVisit = DebugEnding is { } chosen ? chosen >= FirstVisit : Chance.Range(0, 2) == 1;
        yield return Wait.For(isVisit ? Surprise(ChosenOf(visits)) : Travel(ChosenOf(endings)));
    }

    /// <summary>
    /// Brings a tester's number back to an index: 7 gives 7 % 6 = 1, the chair. A number without an
    /// entry wraps around: 5 is below FirstVisit, and 5 % 4 = 1 is the tea.
    /// </summary>
    T ChosenOf<T>(T[] all) => DebugEnding is { } chosen ? all[chosen % FirstVisit % all.Length] : all.Random()!;

    /// <summary>
    /// The view takes depth 0, one step in front of the light that Furnish put there at -1, and so
    /// covers it. The words and the cheer start together, and the story ends when both are over.
    /// </summary>
    Story Travel(Ending ending)
    {
        door.Put("Beyond", new SpriteRenderer(ending.View));
        Sounds.SFX_DoorOpen.Play();
        yield return door.Open();
        Particles.Burst(ParticleKind.Confetti, Screen.Spot(960, 620));
        Sounds.SFX_FairyFly.Play();
        Sounds.SFX_Fairy_Fly_Out.Play();
        yield return Host.MoveTo(Screen.Spot(960, 1010), 1.2f).Eased(Ease.InOutSine);
        Sounds.SFX_FairyFly.FadeOut(0.3f);
        yield return Wait.All(ending.Words.Play(), Host.Play("cheer"));
    }

    // She is busy, notices the open door, and is most surprised.
    Story Surprise(Visit visit)
    {
        // Depth sorts the scene: room 0, water 1, duchess 2, furniture 3. The tub or chair thus
        // hides where her chest ends, and the water falls behind her.
        door.Put("Beyond", new SpriteRenderer(room));
        lady = door.Put("Duchess", new Actor(duchess).SpeaksAs("Duchess"), new Vector2(0, 1.5f), depth: 2).Sized(1.25f);
        lady.Wear(visit.Wears);
        door.Put("Furniture", new SpriteRenderer(visit.Furniture), depth: 3);
        // The water runs for ever, so it must not be waited for.
        if (visit.Furniture == tub)
            door.Put("Water", new SpriteRenderer(water), new Vector2(0, 5.3f), depth: 1)
                .MoveBy(new Vector2(0, -0.3f), 0.15f)
                .ThereAndBack()
                .Forever();
        // Neither the motion nor the noise is waited for. Both begin while the door is still shut,
        // so she is heard before she is seen.
        lady.Play(visit.Furniture == chair ? "sleep" : "busy");
        visit.Noise.Play();
        Sounds.SFX_DoorOpen.Play();
        yield return door.Open();
        // Time to look at her before she notices; the noise stops just as she speaks.
        yield return Wait.Seconds(1.6f);
        visit.Noise.FadeOut(0.2f);
        yield return Wait.All(visit.Words.Play(), lady.Play("surprise"));
        Host.Play("surprise");
        yield return Sounds.Dialogue_WrongDoor.Play();
        yield return lady.Play("wave");
        // She answers to touch only from here on, so a tap cannot break into the scene above.
        lady.With(new Toy(() => lady.Play("surprise")));
    }

    /// <summary>
    /// She comes first in the list when she is there; after a journey the usual list is returned.
    /// </summary>
    public override IReadOnlyList<IPlaced> PlayOn(IReadOnlyList<Stone> stones) =>
        lady == null ? base.PlayOn(stones) : [lady, .. base.PlayOn(stones)];

    /// <summary>
    /// Cuts a view to the door's own outline, so nothing shows outside the frame. The arch reaches
    /// 318 to each side and 738 up; the backgrounds below go to 340 and 760, so no edge of theirs
    /// is seen.
    /// </summary>
    static Sprite Beyond(string name, Action<SKCanvas> draw) =>
        sheet.Add(
            name,
            c =>
            {
                using var _ = c.InHole(Doorway.Arch, "#FFE9BE", 14);
                draw(c);
            }
        );

    /// <summary>
    /// The small towers come first and the big one overlaps them. At .9 its flagpole ends about 665
    /// above the sill, still under the top of the arch. The meadow and the path then hide the
    /// towers' feet.
    /// </summary>
    static void DrawHall(SKCanvas c)
    {
        Prints.Rays(0, -360, Colour.Marigold, 18, .3f)(c, default);
        foreach (var (x, size) in new[] { (-190f, .62f), (190f, .62f), (0f, .9f) })
            using (c.At(x, -40, size))
                DoorParts.Tower(c, 0, 0, 170, 380, "#D9C7E0", Colour.Coral, Colour.Teal);
        c.Cut(D("M-340 -60 Q0 -110 340 -60 V40 H-340Z"), Colour.Leaf, 8, Leaves(Colour.Moss, 44, .3f));
        c.Cut(D("M-60 -86 Q0 -96 60 -86 L150 40 H-150Z"), "#F3DDB4", 4, Dots(Colour.Kraft, 4, 40, .4f));
    }

    /// <summary>
    /// The tallest peak comes last, in front of the other two. The snow is 62 to each side at 142
    /// below the tip, which matches that peak's slope: 240 * 142 / 560 is about 61.
    /// </summary>
    static void DrawMountains(SKCanvas c)
    {
        c.Fill(Box(-340, -760, 680, 800, 0), "#BFE0D2", 1);
        c.Cut(Oval(150, -560, 60), Colour.Marigold, 5);
        foreach (
            var (x, h, colour) in new[] { (-170f, 430f, "#B9A0D3"), (180f, 380f, "#A9CDBD"), (10f, 560f, "#9AA3C8") }
        )
        {
            c.Cut(Poly(10, x - 240, 0, x, -h, x + 240, 0), colour, 8);
            c.Cut(
                Poly(6, x - 62, -h + 142, x, -h, x + 62, -h + 142, x + 20, -h + 112, x - 16, -h + 150),
                Colour.Cream,
                3
            );
        }
        c.Cut(D("M-340 -70 Q-60 -130 340 -50 V40 H-340Z"), Colour.Leaf, 8, Leaves(Colour.Moss, 44, .3f));
    }

    /// <summary>
    /// The meadow goes between the trees and the small plants: it hides the trunks' feet, while
    /// mushroom and flower stand on it.
    /// </summary>
    static void DrawForest(SKCanvas c)
    {
        c.Fill(Box(-340, -760, 680, 800, 0), "#D6E6B4", 1);
        Props.Tree(c, -210, -70, 1.15f);
        Props.Tree(c, 200, -80, 1.3f);
        c.Cut(D("M-340 -90 Q0 -130 340 -90 V40 H-340Z"), Colour.Leaf, 8, Leaves(Colour.Moss, 44, .3f));
        Props.Mushroom(c, -150, -20, .7f);
        Props.Flower(c, 150, -16, 1.2f, Colour.Rose);
    }

    /// <summary>
    /// The print is called directly with its own rectangle, so the stripes stay on the upper wall.
    /// The rail covers the seam at -300.
    /// </summary>
    static void DrawRoom(SKCanvas c)
    {
        c.Fill(Box(-340, -760, 680, 800, 0), "#F3C7C0", 1);
        c.Fill(Box(-340, -300, 680, 340, 0), "#9BD2CB", .8f);
        Stripes(Colour.Cream, 10, 70, 0, .4f)(c, new SKRect(-340, -760, 340, -300));
        c.Cut(Box(-340, -310, 680, 24, 0), Colour.Cream, 3);
    }

    /// <summary>
    /// The foam is last, because it has to spill over the rim.
    /// </summary>
    static void DrawTub(SKCanvas c)
    {
        foreach (var side in new[] { -1, 1 })
            c.Cut(Oval(side * 170, -22, 40, 26), Colour.Marigold, 4);
        c.Cut(
            D("M-262 -230 H262 Q262 -30 150 -20 H-150 Q-262 -30 -262 -230Z"),
            Colour.Cream,
            0,
            Dots(Colour.Egg, 9, 56, .7f)
        );
        c.Cut(Strip(D("M-284 -234 H284"), 40), Tone(Colour.Rose, .2f), 5);
        foreach (var (x, r) in new[] { (-190f, 40f), (-120f, 54f), (-40f, 38f), (60f, 50f), (140f, 40f), (205f, 48f) })
            c.Cut(Oval(x, -266, r, r * .8f), "#FFFAF0", 3);
    }

    /// <summary>
    /// Subtracting 52, half of an arm's width, centres each arm on 210 to its side.
    /// </summary>
    static void DrawChair(SKCanvas c)
    {
        c.Cut(Box(-190, -200, 380, 190, 40), Colour.Teal, 0, Check(Tone(Colour.Teal, .2f), 44, .3f));
        foreach (var side in new[] { -1, 1 })
            c.Cut(Box(side * 210 - 52, -290, 104, 280, 48), Tone(Colour.Teal, -.14f), 6);
        c.Cut(Box(-130, -250, 260, 70, 30), Colour.Marigold, 5, Stripes(Colour.Cream, 6, 30, 90, .5f));
    }

    /// <summary>
    /// The legs start at -180, under the top that reaches down to -170. The jar and the ball both
    /// end at -228, just inside its upper edge at -230, so they seem to stand on it.
    /// </summary>
    static void DrawTable(SKCanvas c)
    {
        foreach (var side in new[] { -1, 1 })
            c.Cut(Strip(D($"M{side * 200} -180 L{side * 220} -6"), 28), Colour.Bark, 4);
        c.Cut(Box(-270, -230, 540, 60, 20), Colour.Kraft, 0, Wood(Colour.Bark, 12));
        c.Cut(Oval(-190, -300, 56, 76), Colour.Marigold, 5);
        c.Cut(Oval(-190, -300, 42, 60), Colour.Egg, 2);
        c.Cut(Box(140, -282, 50, 54, 10), Colour.Rose, 4);
        c.Cut(Oval(210, -252, 24), Colour.Lilac, 4);
    }

    /// <summary>
    /// Seven jets spread from 30 to 44 apart. Those further out start lower and end higher: the
    /// middle one runs from -10 to 190, the outer ones from 17 to 136. The shower head covers the
    /// upper ends of the inner jets.
    /// </summary>
    static void DrawWater(SKCanvas c)
    {
        for (var i = -3; i <= 3; i++)
            c.Cut(Strip(Line(i * 30, -10 + i * i * 3, i * 44, 190 - i * i * 6), 9), Colour.Egg, 2);
        c.Cut(D("M-90 0 Q0 -70 90 0 Q0 22 -90 0Z"), Colour.Marigold, 5);
    }

    sealed record Ending(string Name, Sprite View, Sounds Words);

    /// <summary>
    /// Wears lists the looks to put on, separated by spaces. Noise is what she is heard doing until
    /// she notices the door.
    /// </summary>
    sealed record Visit(string Name, Sprite Furniture, string Wears, Sounds Words, Sounds Noise);
}
