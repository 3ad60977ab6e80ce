using Sounds = Corvanta.Games.Animals.GiraffesGame.GiraffesAudioDB;

namespace Corvanta.Games.Animals.GiraffesGame;

/// <summary>One of the giraffes that come by, each with its hat. Three voices take turns.</summary>
/// <param name="Voice">The letter of its lines in the tables of the kinds.</param>
sealed record Neighbour(string Voice, string Speaker, string Hat, Sounds Prompt, Sounds Please, Sounds Soothe)
{
    static readonly Rgba[] coats = [Rgba.White, "#F4DFC6", "#FFE9DC"];

    /// <summary>No two that follow each other have quite the same.</summary>
    public Rgba Coat => coats[Voice[0] % coats.Length];

    /// <summary>In the order in which they come.</summary>
    public static IReadOnlyList<Neighbour> All { get; } =
    [Bow("bow"), Big("glasses"), Small("cap"), Bow("flower"), Big("scarf"), Small("party")];

    static Neighbour Bow(string hat) =>
        new("F", "Giraffe with Bow", hat, Sounds.PromptF, Sounds.PleaseF, Sounds.SootheF);

    static Neighbour Big(string hat) => new("M", "Big Giraffe", hat, Sounds.PromptM, Sounds.PleaseM, Sounds.SootheM);

    static Neighbour Small(string hat) =>
        new("T", "Small Giraffe", hat, Sounds.PromptT, Sounds.PleaseT, Sounds.SootheT);
}
