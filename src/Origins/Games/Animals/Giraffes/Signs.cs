/*
 * Chooses the pictures for the boxes from a JSON table: for each kind up to three words that have
 * a picture and that no question of the level asks for. The search runs once, when Contents or Of
 * is first used, and both read the same lookup.
 */
using System.Text.Json.Nodes;

namespace Corvanta.Games.Animals.GiraffesGame;

/// <summary>What is painted on the boxes: things of their kind that no card of this level shows.</summary>
sealed class Signs(string table, WordLevel level) : Asset
{
    const int OnBox = 3;
    const string Prefix = "WID_";

    readonly Lazy<ILookup<string, PictureFile>> pictures = new(() => Find(table, level));

    public override string Name => $"{level.Name} signs";

    protected override IEnumerable<Asset> Contents => pictures.Value.SelectMany(kind => kind);

    /// <summary>
    /// A kind without signs gives an empty sequence, as a lookup does for an unknown key.
    /// </summary>
    public IEnumerable<Sprite> Of(Kind kind) => pictures.Value[kind.Id].Select(file => file.Sprite);

    /// <summary>
    /// Words without a picture drop out before Take counts, so they use up none of the three
    /// places.
    /// </summary>
    static ILookup<string, PictureFile> Find(string table, WordLevel level)
    {
        var asked = level.Questions.Select(question => question.Wanted.Text).ToHashSet();
        return level
            .Questions.Select(question => question["Category"])
            .Distinct()
            .SelectMany(kind =>
                GameTables
                    .Read(table)
                    .OfType<JsonObject>()
                    .Where(row => row.Text("Category") == kind)
                    .Select(row => row.Text("WordId1").Replace(Prefix, ""))
                    .Distinct()
                    .Where(word => !asked.Contains(word))
                    .Select(WordMedia.PictureOf)
                    .OfType<PictureFile>()
                    .Take(OnBox)
                    .Select(file => (kind, file))
            )
            .ToLookup(sign => sign.kind, sign => sign.file);
    }
}
