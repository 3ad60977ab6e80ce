using System.Text.Json.Nodes;

namespace Corvanta.Zadarid;

/// <summary>
/// A word of the tables, as an asset that brings picture and sounds of the <see cref="Item"/>. Any of them may be missing;
/// the game goes on without. Those of a level are loaded with it, and one that a game brings itself is named among its
/// needs.
/// </summary>
public sealed class Word : Asset
{
    readonly PictureFile? picture;

    internal Word(JsonObject row)
        : this(
            row.Text(Constants.INDEX_TEXT_STRING),
            row.Text(Constants.INDEX_IMAGE_STRING),
            row.Text(Constants.INDEX_SOUND_STRING),
            row.Text("Grapheme").Split('|').Zip(row.Text("Phoneme").Split('|'))
        ) { }

    /// <summary>One that stands in no table, by its sounds: "sh|ee|p".</summary>
    public Word(string pieces)
        : this(pieces.Replace("|", ""), null, null, pieces.Split('|').Select(piece => (piece, piece))) { }

    Word(string text, string? image, string? sound, IEnumerable<(string Letters, string Clip)> pieces)
    {
        picture = WordMedia.PictureOf(image ?? text);
        Item = new(text, WordMedia.SoundOf(sound ?? text), picture?.Sprite, colors: null)
        {
            Phonemes =
            [
                .. pieces.Select(piece => new StandardPhonemeData(piece.Letters, WordMedia.PhonemeOf(piece.Clip))),
            ],
        };
    }

    public Item Item { get; }

    public override string Name => Item.Text;

    /// <summary>The one of the tables with this text; without its sounds if they have none.</summary>
    public static Word Named(string text) =>
        GameTables
            .Read(Constants.WORD_TABLE_NAME)
            .OfType<JsonObject>()
            .FirstOrDefault(row => row.Text(Constants.INDEX_TEXT_STRING) == text)
            is { } row
            ? new Word(row)
            : new Word(text);

    protected override IEnumerable<Asset> Contents =>
        Item.Phonemes.Select(piece => piece.Audio).Append<Asset?>(picture).Append(Item.Audio).OfType<Asset>();
}
