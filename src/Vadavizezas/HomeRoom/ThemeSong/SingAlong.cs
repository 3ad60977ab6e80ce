/*
 * Cuts the lyrics into lines once, when it is created, and keeps for each syllable its line and
 * its place in that line. Light then only looks up the syllable's number, so the order of
 * lyrics.Written must agree with the numbering its caller uses.
 */
using Corvanta.Dovodizudud.ABCSong;
using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Look.Paper;
using Corvanta.Look.Screens;

namespace Corvanta.Dovodizudud.ThemeSong;

/// <summary>A banner with the line that is being sung. Each syllable lights up in its turn.</summary>
sealed class SingAlong(Lyrics lyrics) : Component
{
    const float Breath = 0.9f;
    const int ShortestLine = 4;

    readonly TextRenderer text = new("", 0.52f)
    {
        Colour = "#8F83A6",
        Order = 14,
        Level = Level.CapLine,
    };
    readonly List<(string Line, int Start, int Length)> places = [];

    public void Light(int syllable)
    {
        var (line, start, length) = places[syllable];
        if (start == 0)
            this.PunchScale(0.03f, 0.3f, vibrato: 4);
        text.Text = line;
        text.Tint(0, start, Colour.Ink);
        text.Tint(start, length, Colour.Coral);
    }

    protected override void OnCreated()
    {
        Object.PutSprite("Banner", ThemeSongScenery.Banner, default, 13);
        Object.Put("Line", text, new Vector2(0, 0.03f));
        var line = new List<string>();
        var sung = lyrics.Written;
        foreach (var (i, (time, syllable)) in sung.Index())
        {
            line.Add(syllable.EndsWith('-') ? syllable[..^1] : syllable + " ");
            // A pause of more than 0.9 seconds ends a line, but only once it holds four syllables.
            // The last syllable ends it in any case, so none is left over.
            if (i + 1 == sung.Count || (line.Count >= ShortestLine && sung[i + 1].Time - time > Breath))
                Close(line);
        }
        text.Text = places.FirstOrDefault().Line ?? "";
    }

    void Close(List<string> line)
    {
        var (whole, start) = (string.Concat(line).TrimEnd(), 0);
        foreach (var syllable in line)
        {
            // With "lit-", "tle" and "bird" the line reads "little bird", and the starts are 0, 3
            // and 7, for "tle " counts its space.
            places.Add((whole, start, syllable.Length));
            start += syllable.Length;
        }
        line.Clear();
    }
}
