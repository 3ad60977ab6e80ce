namespace Corvanta.Look.Cast;

/// <summary>The scenery of the <see cref="CastParade"/>, and who stands where in it.</summary>
public static class CastShelves
{
    internal static readonly string[] Acts =
        "wave cheer talk point surprise hop walk peek snap sleep wake drop pop".Split(' ');

    /// <summary>From the top, which is back to front: who ducks is hidden by the shelf below.</summary>
    internal static readonly (string Shelf, Place[] Places)[] All =
    [
        (
            "top",
            [
                new(Pellix.Front, 190, 506),
                new(Robin.Front, 1520, 506, .88f),
                new(Pellix.Side, 560, 506),
                new(Rurizu.Front, 1190, 506, 1),
            ]
        ),
        ("middle", [.. Bots.Costumes.Split(' ').Select(Bot)]),
        (
            "floor",
            [
                new(Animals.Seal, 150, 1160),
                new(Animals.Frog, 400, 1160),
                new(Animals.Cat, 640, 1160),
                new(Animals.Dog, 870, 1160),
                new(PointingHand.Stick, 1080, 1010, .8f, Flies: true),
                new(WingedHorse.Front, 1340, 1130, .56f, Flies: true),
                new(KiteGirl.Front, 1690, 1050, .9f, Flies: true),
            ]
        ),
    ];

    internal static readonly Sheet Sheet = Make();

    /// <summary>Every puppet there is.</summary>
    public static IEnumerable<Puppet> Puppets =>
        All.SelectMany(shelf => shelf.Places).Select(place => place.Puppet).Distinct();

    static Place Bot(string costume, int i) =>
        new(
            i % 3 == 2 ? Bots.Side : Bots.Front,
            120 + i * 210,
            852,
            .92f,
            $"{Bots.Colours.Split(' ')[i % 6]} {costume}"
        );

    static Sheet Make()
    {
        var sheet = new Sheet("cast");
        sheet.Add("top", Room, area: new(0, 0, 1920, 524));
        sheet.Add("middle", Room, area: new(0, 520, 1920, 870));
        sheet.Add("floor", Room, area: new(0, 866, 1920, 1200));
        foreach (var act in Acts)
            sheet.Add(act, c => c.Label(act, 0, 0, 40), lift: 5);
        return sheet;
    }

    static void Room(SKCanvas c)
    {
        c.Cut(Box(-20, -20, 1960, 1240, 0), "#EBC596", 0, Stripes("#F5D9AE", 40, 92, 0, .5f), 0, .4f);
        c.Cut(Box(-20, 500, 1960, 30, 6), Colour.Kraft, 10, Wood(Colour.Bark, 8, .4f));
        c.Cut(Box(-20, 528, 1960, 330, 0), "#A9CDBD", 0, Leaves("#8FB8A8", 80, .35f), 0, .4f);
        c.Cut(Box(-20, 846, 1960, 30, 6), Colour.Kraft, 10, Wood(Colour.Bark, 8, .4f));
        c.Cut(Box(-20, 874, 1960, 340, 0), "#C9BBD8", 0, Dots(Colour.Lilac, 5, 50, .4f), 0, .4f);
        c.Torn(Blob(-80, 1120, 500, 1108, 1000, 1122, 1500, 1110, 2000, 1120, 2000, 1300, -80, 1300), Colour.Moss, 9);
    }

    internal sealed record Place(
        Puppet Puppet,
        float X,
        float Y,
        float Scale = .95f,
        string Wears = "",
        bool Flies = false
    );
}
