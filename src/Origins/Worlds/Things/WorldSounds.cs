namespace Corvanta.WorldScreens;

/// <summary>What the things of a world sound like, by their names: "Canada/fiddle".</summary>
static class WorldSounds
{
    static readonly SoundTable surprises = SoundTable.Named("WorldElement.animationAudios");
    static readonly SoundTable explainers = SoundTable.Named("WorldElement.explainerAudio");
    static readonly SoundTable games = SoundTable.Named("PlayObject._audioSourceTap");

    public static SoundTable PlayObject { get; } = SoundTable.Named("PlayObject");

    /// <summary>All that must be heard at once when it is tapped, and the hand that points at the game.</summary>
    public static IEnumerable<Asset> Of(string world) =>
        [
            PlayObject,
            FUEHand.Template,
            .. from entry in surprises.Entries.Concat(games.Entries)
            where entry.Name.StartsWith($"{world}/") || entry.Name.StartsWith($"{world} ")
            from take in entry.Takes
            where take.Address != null
            select take.Clip,
        ];

    /// <param name="look">Of a world that can change, as in " clean".</param>
    public static WorldElement Element(string world, string look, string thing, SoundSource narrator)
    {
        return new(Find(surprises), Find(explainers), narrator);

        SoundEntry? Find(SoundTable table) => table.Find($"{world}{look}/{thing}") ?? table.Find($"{world}/{thing}");
    }

    /// <summary>For a thing that need not say what it is.</summary>
    public static SoundEntry? OfSurprise(string world, string thing) => surprises.Find($"{world}/{thing}");

    public static SoundEntry? OfGame(string world) =>
        games.Entries.FirstOrDefault(entry => entry.Name.StartsWith($"{world}/"));
}
