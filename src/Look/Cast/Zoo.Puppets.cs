namespace Corvanta.Look.Cast;

public static partial class Zoo
{
    // Where the faces of those that sit have their mouths, by the muzzle.
    static float MouthOf(Fur f) =>
        f.Muzzle switch
        {
            "nose" => 40,
            "long" => 54,
            "mole" => 48,
            _ => 33,
        };

    /// <summary>An animal that sits, like <see cref="Sit"/>, but alive: it waves, talks and looks around.</summary>
    public static Puppet Seated(string name, Sheet sheet, Fur f) =>
        new Puppet(name, sheet)
            .Ground(150)
            .Part("root")
            .Part("tail", "root", (-44, -24), -2, (c, _) => TailOf(c, f, 0, 0, 0), sway: 3, loose: .4f)
            .Part("body", "root", (0, 0), 0, (c, _) => Trunk(c, f), lift: 5)
            .Pair("arm", "body", (48, -104), 3, (c, _) => Paw(c, f), rest: 6, limit: (-20, 150), late: .05f)
            .Part("head", "body", (0, -112), 4, (c, _) => Head(c, 0, -56, 1, f, "none", "none"), lift: 6, late: .03f)
            .Part("face", "head", (0, -56), 5, limit: (-6, 6))
            .Part("eyes", "face", (0, 0), 6, EyesOf, Faces.Eyes, lift: 0, soft: true)
            .Part("mouth", "face", (0, MouthOf(f)), 6, Faces.Mouth(10), Faces.Mouths, lift: 0, soft: true);

    static void EyesOf(SKCanvas c, string mood)
    {
        Faces.Eye(c, -33, 0, 12.5f, mood);
        Faces.Eye(c, 33, 0, 12.5f, mood);
    }
}
