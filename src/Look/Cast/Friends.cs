namespace Corvanta.Look.Cast;

/// <summary>Vodo, and whom Pellix meets on his travels, as puppets.</summary>
public static class Friends
{
    static readonly Sheet sheet = Puppet.NewSheet("Friends", zoom: 1.5f);

    static readonly Pose faceless = new() { Eyes = "none", Mouth = "none" };

    public static readonly Puppet Vodo = new Puppet("Vodo", sheet)
        .Ground(230)
        .WithPartsOf(Cast.Vodo.Body, faceless)
        .Part("eyes", "face", (0, -5), 4, (c, mood) => Eyes(c, 21, 13.5f, mood), Faces.Eyes, lift: 0)
        .Part("mouth", "face", (0, 15), 4, Faces.Mouth(11), Faces.Mouths, lift: 0);

    /// <summary>The beaver, with a pencil behind her ear.</summary>
    public static readonly Puppet Barbara = Beaver.Dressed("Barbara", sheet, "barbara");

    /// <summary>The sea turtle, who swims to the right. The middle of her shell is at her feet.</summary>
    public static readonly Puppet Shelly = new Puppet("Shelly", sheet)
        .WithPartsOf(PatchworkTurtle.Body, faceless)
        .Part("eyes", "head", (76, -46), 1, (c, mood) => Eyes(c, 33, 17, mood), Faces.Eyes, lift: 0)
        .Part("mouth", "head", (76, -20), 1, Faces.Mouth(18), Faces.Mouths, lift: 0);

    /// <summary>The hedgehog whose spines are brushes: Re Davev, who leads the art studio.</summary>
    public static readonly Puppet Davev = new Puppet("Davev", Puppet.NewSheet("Davev", zoom: 1.3f))
        .Ground(190)
        .WithPartsOf(Cast.Davev.Puppet, faceless)
        .Part("eyes", "head", (0, 2), 5, (c, mood) => Eyes(c, 29, 14, mood), Faces.Eyes, lift: 0)
        .Part("mouth", "head", (0, 38), 5, Faces.Mouth(13), Faces.Mouths, lift: 0);

    /// <summary>The hedgehog, who drives a tiny car.</summary>
    public static readonly Puppet Hazel = Zoo.Seated("Hazel", sheet, Zoo.Hedgehog);

    /// <summary>The marmoset, who never sits still.</summary>
    public static readonly Puppet Tito = Zoo.Seated("Tito", sheet, Zoo.Marmoset);

    public static readonly Puppet Mouse = Zoo.Seated(
        "Moon mouse",
        sheet,
        new Fur("#D8C7B4", Colour.Rose, Colour.Plum, "big", "small", "whiskers", "long")
    );

    public static readonly Puppet Bunny = Zoo.Seated("Bunny", sheet, Zoo.Bunny);

    /// <summary>She stands, and nods as she talks.</summary>
    public static readonly Puppet Elephant = new Puppet("Elephant", sheet)
        .Ground(330)
        .Part("root")
        .Part("body", "root", (0, 0), 0, (c, _) => Zoo.StandBody(c, Zoo.Elephant, 0, 62), lift: 6)
        .Part("head", "body", (94, -142), 2, (c, _) => Zoo.Head(c, 0, -26, .94f, Zoo.Elephant, "none"), lift: 6)
        .Part("eyes", "head", (0, -26), 3, (c, mood) => Eyes(c, 31, 12, mood), Faces.Eyes, lift: 0);

    /// <summary>Pellix's grandmother, in shawl and spectacles.</summary>
    public static readonly Puppet Wren = new Puppet("Grandma Wren", sheet)
        .Ground(150)
        .Part("root")
        .Part("body", "root", (0, 0), 0, DrawWren, lift: 5);

    static void Eyes(SKCanvas c, float gap, float size, string mood)
    {
        Faces.Eye(c, -gap, 0, size, mood);
        Faces.Eye(c, gap, 0, size, mood);
    }

    static void DrawWren(SKCanvas c, string look)
    {
        Folk.Bird(c, 0, 0, 1.5f, Colour.Kraft, wing: Colour.Bark, crest: 0, lx: 0);
        c.Cut(D("M-74 -92 Q0 -50 74 -92 L62 -42 Q0 10 -62 -42Z"), Colour.Lilac, 4, Dots(Colour.Cream, 4, 20, .8f));
        c.Brad(0, -48, 8);
        foreach (var side in new[] { -1, 1 })
            c.Ink(Oval(side * 35, -139, 29), Colour.Marigold, 6);
        c.Ink(Line(-7, -141, 7, -141), Colour.Marigold, 6);
    }
}
