namespace Corvanta.WorldScreens;

/// <summary>All that Pellix says in the worlds.</summary>
static class PellixOnWorldScreenData
{
    /// <summary>So long he stays when nobody asks him anything.</summary>
    public const float IdleDuration = 10;

    public static SoundTable WelcomeMesssageDialogues { get; } = Table();
    public static SoundTable pellixDialogueGoToMapRoom { get; } = Table();
    public static SoundTable pellixDialogueForGuiding { get; } = Table();
    public static SoundTable pellixNewChallengeDialogues { get; } = Table();
    public static SoundTable pellixFactoidDialogues { get; } = Table();
    public static SoundTable pellixLaughAfterDialogues { get; } = Table();
    public static SoundTable pellixMiscSFX { get; } = Table();
    public static SoundTable FunnyDialogues { get; } = Table();
    public static SoundTable PersonalityDialogues { get; } = Table();
    public static SoundTable TheMissionDialogues { get; } = Table();
    public static SoundTable ZeridodozClean { get; } = Table();
    public static SoundTable PellixAffordance { get; } = Table();

    static readonly SoundTable again = Table("AlternativePellixWelcomeToCountryDialog");

    /// <summary>
    /// For a child who has been here before; none in a world without such a line. "Canada/fiddle" tells what the fiddle
    /// does.
    /// </summary>
    public static SoundEntry? GetRandomAlternativeWelcomeMessageForWorld(string world) =>
        again.Entries.Where(line => line.Name.Split('/')[0] == world).ToList() is [_, ..] lines
            ? Chance.Pick(lines)
            : null;

    static SoundTable Table([System.Runtime.CompilerServices.CallerMemberName] string name = "") =>
        SoundTable.Named($"{nameof(PellixOnWorldScreenData)}.{name}");
}
