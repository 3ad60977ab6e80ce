namespace Corvanta.PetRoom;

/// <summary>What is heard in the garden, and the earth that flies where somebody digs.</summary>
static class PetSounds
{
    public static readonly SoundTable Table = SoundTable.Named("PetRoom.AudioSettings");
    public static readonly SoundTable Life = SoundTable.Named("PetRoom.Life");

    /// <summary>What Pellix says of whoever does something: the entries are called after motions, and "Mop.dig" is Mop's alone.</summary>
    public static readonly SoundTable Deeds = SoundTable.Named("PetRoom.Deeds");

    public static readonly ParticleKind Earth = ParticleKind.Dust with
    {
        Colours = ["#A8604A", "#C78561", "#8A4F45"],
        Burst = 6,
        Speed = (2, 4),
        Gravity = 9,
        Direction = (50, 130),
        Size = (0.15f, 0.35f),
    };

    public static SoundEntry Entry(string name) =>
        Table.Find(name) ?? Life.Find(name) ?? SoundTable.Named("CatchThePet.AudioSettings")[name];

    public static SoundClip Clip(string name) => Entry(name).Next().Clip;

    public static bool HasWordsFor(Bunny bunny, string deed) =>
        (Deeds.Find($"{bunny.Name}.{deed}") ?? Deeds.Find(deed)) != null;

    public static SoundEntry[] WordsFor(Bunny bunny, string deed) =>
        Deeds.Find($"{bunny.Name}.{deed}") is { } own ? [own] : [Deeds[bunny.Name], Deeds[deed]];
}
