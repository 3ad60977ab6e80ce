namespace Corvanta.Core;

/// <summary>What the grade-up tool reads of the catalogue of classic games.</summary>
public sealed record GamesDataContainer(List<GamesDataContainer.Entry> Games)
{
    /// <summary>Empty, with a warning, if there is no catalogue.</summary>
    public static async Task<GamesDataContainer> Load() =>
        new(
            await ContentLoader.Load<TextFile>("OriginsDataSystem/Games") is { } file
                ? GeneralJson.Read<List<Entry>>(file.Text) ?? []
                : []
        );

    public sealed record Entry(string Name, string Subject);
}
