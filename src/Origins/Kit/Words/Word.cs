using System.Text.Json.Nodes;

namespace Corvanta.Zadarid;

/// <summary>
/// A word of the tables. Its picture and sounds may be missing; the game goes on without. Those of a level are loaded
/// with it, and one that a game brings itself is named among its needs.
/// </summary>
public sealed class Word : Asset
{
    readonly JsonObject row;

    internal Word(JsonObject row)
    {
        this.row = row;
        Text = this[Constants.INDEX_TEXT_STRING];
        Picture = WordMedia.PictureOf(this[Constants.INDEX_IMAGE_STRING]);
        Sound = WordMedia.SoundOf(this[Constants.INDEX_SOUND_STRING]);
        var letters = this["Grapheme"].Split('|');
        Pieces =
        [
            .. this["Phoneme"].Split('|').Zip(letters, (clip, piece) => new Piece(piece, WordMedia.PhonemeOf(clip))),
        ];
    }

    /// <summary>One that stands in no table, by its sounds: "sh|ee|p".</summary>
    public static Word Spelt(string pieces)
    {
        var text = pieces.Replace("|", "");
        return new(
            new JsonObject
            {
                [Constants.INDEX_TEXT_STRING] = text,
                [Constants.INDEX_IMAGE_STRING] = text,
                [Constants.INDEX_SOUND_STRING] = text,
                ["Grapheme"] = pieces,
                ["Phoneme"] = pieces,
            }
        );
    }

    public string Text { get; }

    public PictureFile? Picture { get; }

    public SoundClip? Sound { get; }

    /// <summary>Its sounds, and how they are written: sh, ee, p.</summary>
    public IReadOnlyList<Piece> Pieces { get; }

    /// <summary>Any column of its row; empty, if the table has none of that name.</summary>
    public string this[string column] => row.Text(column);

    public override string Name => Text;

    protected override IEnumerable<Asset> Contents =>
        Pieces.Select(piece => piece.Sound).Append<Asset?>(Picture).Append(Sound).OfType<Asset>();

    /// <summary>
    /// What is heard of each letter as the word is spelt: its sound in this word, which it may share with the next, as in
    /// "egg" and "arm". For a word whose sounds are not known, it is the letter's name.
    /// </summary>
    public SoundClip? Spell(int place)
    {
        var end = 0;
        return Pieces.FirstOrDefault(piece => (end += piece.Letters.Length) > place)?.Sound ?? NameOf(place);
    }

    public SoundClip? NameOf(int place) => WordMedia.SoundOf($"{Text[place]}");
}

/// <summary>One or more letters that make one sound.</summary>
public sealed record Piece(string Letters, SoundClip? Sound);
