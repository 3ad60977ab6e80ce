using System.Text.Json.Nodes;

namespace Corvanta.Zadarid;

/// <summary>A word of the tables. Its picture and sounds may be missing; the game goes on without.</summary>
public sealed class Word
{
    readonly JsonObject row;

    internal Word(JsonObject row)
    {
        this.row = row;
        Text = this["Text"];
        Picture = WordMedia.PictureOf(this["Image"]);
        Sound = WordMedia.SoundOf(this["Sound"]);
        var letters = this["Grapheme"].Split('|');
        Pieces =
        [
            .. this["Phoneme"].Split('|').Zip(letters, (clip, piece) => new Piece(piece, WordMedia.PhonemeOf(clip))),
        ];
    }

    public string Text { get; }

    public PictureFile? Picture { get; }

    public SoundClip? Sound { get; }

    /// <summary>Its sounds, and how they are written: sh, ee, p.</summary>
    public IReadOnlyList<Piece> Pieces { get; }

    /// <summary>Any column of its row; empty, if the table has none of that name.</summary>
    public string this[string column] => row.Text(column);

    internal IEnumerable<Asset> Media =>
        Pieces.Select(piece => piece.Sound).Append<Asset?>(Picture).Append(Sound).OfType<Asset>();

    /// <summary>
    /// What is heard of each letter as the word is spelt: sounds where every letter has its own, as in "cat", and else
    /// the letters' names.
    /// </summary>
    public SoundClip? Spell(int place) =>
        Pieces.Count == Text.Length ? Pieces[place].Sound : WordMedia.SoundOf($"{Text[place]}");

    public override string ToString() => Text;
}

/// <summary>One or more letters that make one sound.</summary>
public sealed record Piece(string Letters, SoundClip? Sound);
