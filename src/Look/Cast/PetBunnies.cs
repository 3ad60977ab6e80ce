namespace Corvanta.Look.Cast;

/// <summary>The eight bunnies as puppets, in the order of <see cref="PetBunny.Names"/>.</summary>
public static class PetBunnies
{
    static readonly Sheet sheet = Puppet.NewSheet("Pet bunnies", zoom: 1.2f);

    public static IReadOnlyList<Puppet> All { get; } = [.. Enumerable.Range(0, PetBunny.Names.Length).Select(Make)];

    static Puppet Make(int kind) =>
        new Puppet(PetBunny.Names[kind], sheet)
            .Ground(170)
            .WithPartsOf(PetBunny.Puppet, PetBunny.Mood(kind, eyes: "none"))
            .Part("eyes", "head", (0, -61), 5, DrawEyes, Faces.Eyes, lift: 0);

    static void DrawEyes(SKCanvas c, string mood)
    {
        Faces.Eye(c, -38, 0, 14.5f, mood);
        Faces.Eye(c, 38, 0, 14.5f, mood);
    }
}
