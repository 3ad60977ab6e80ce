/*
 * Writes a question's data down a scrolling page as the data events arrive. Each event adds a
 * heading or rows below what is already there, and the field "written" keeps the depth reached, so
 * the order of events is the order on the page. A row has its key on the left and its values as
 * scraps on the right; Scrap picks the form of each value by its type and calls itself for nested
 * lists. Every scrap is measured when it is made and placed afterwards.
 */
using System.Collections;
using Corvanta.Look.Widgets;

namespace Corvanta.Tools;

/// <summary>Lays out whatever the data events bring, key by key: words, stickers, colours, and sounds to tap.</summary>
public sealed class QuestionPage : Component
{
    const float Margin = 36;
    const float Values = 384;
    const float Gap = 10;
    const float SlipHeight = 62;
    const float StickerSize = 124;

    readonly SoundSource voice = new();
    Panel paper = null!;
    /// <summary>
    /// The distance from the top of the page to the next free line. Only Advance changes it.
    /// </summary>
    float written = 16;

    protected override void OnCreated()
    {
        paper = Object.Add(new ScrollView()).Content;
        Object.Add(voice);
        DataEvents.OnDataEvent.AddListener(WriteQuestions);
        DataEvents.OnColorEvent.AddListener(WriteColours);
        DataEvents.OnDistractorEvent.AddListener(WriteDistractors);
    }

    // When a game is played from here, nobody else takes them off.
    protected override void OnDestroyed()
    {
        DataEvents.OnDataEvent.RemoveListener(WriteQuestions);
        DataEvents.OnColorEvent.RemoveListener(WriteColours);
        DataEvents.OnDistractorEvent.RemoveListener(WriteDistractors);
    }

    void WriteQuestions(GameData game, string[] keys, Dictionary<string, Dynamic> data)
    {
        Heading($"{game.Template}: {game.Competency}", 54);
        string[] facts = [$"Stage {game.Stage}", game.Skill, $"Questions: {game.NumberOfQuestions}", game.Content];
        // Empty facts and those that read "None" are dropped before joining, so no separator is
        // left without a fact.
        Heading(string.Join("  ·  ", facts.Where(fact => fact is not ("" or "None"))), 30);
        WriteLists(keys, data);
    }

    void WriteColours(ColorCode? row)
    {
        if (row != null)
            Write("Colours", [Dots(paper, CurriculumLoader.GetAllColors(row.Game))]);
    }

    void WriteDistractors(GameData game, string[] keys, Dictionary<string, Dynamic> data)
    {
        Heading("Distractors", 44);
        WriteLists(keys, data);
    }

    void WriteLists(string[] keys, Dictionary<string, Dynamic> data)
    {
        foreach (var (place, key) in keys.Index())
        {
            // A missing key, a null value and a value that is no list all give null here. Like an
            // empty list, they are shown as "none", so the key still has its row.
            var entries = (data.GetValueOrDefault(key)?.val as IList)?.Cast<object?>().ToList();
            var scraps = entries is null or [] ? [Nothing(paper)] : entries.ConvertAll(entry => Scrap(paper, entry));
            Write($"{place}  {key}", scraps);
        }
    }

    void Heading(string text, float size)
    {
        Place(Words(paper, text, size, Colour.Ink), Margin + 12, written);
        Advance(size + 32);
    }

    /// <summary>
    /// Needs at least one scrap, because Max throws on an empty list; WriteLists puts in a "none"
    /// for that reason. The tallest scrap sets the height of each line the row wraps onto, and
    /// smaller ones are centred in it.
    /// </summary>
    void Write(string key, List<Panel> scraps)
    {
        var height = scraps.Max(scrap => scrap.Size.Y);
        var label = Words(paper, key, 27, Colour.Plum);
        Place(label, Margin + 12, written + (height - label.Size.Y) / 2);
        var left = Values;
        foreach (var scrap in scraps)
        {
            // The first test keeps a scrap that is too wide on its own from leaving an empty line
            // before it. On a page 1236 wide the limit is 1200, so six stickers of 124 fit: the
            // sixth ends at 1054 + 124 = 1178, and a seventh would end at 1312.
            if (left > Values && left + scrap.Size.X > this.Panel().Size.X - Margin)
            {
                Advance(height + Gap);
                left = Values;
            }
            Place(scrap, left, written + (height - scrap.Size.Y) / 2);
            left += scrap.Size.X + Gap;
        }
        Advance(height + 2 * Gap);
    }

    /// <summary>
    /// Moves the depth on and fits the scrolled content to it, though never below the height of the
    /// page itself.
    /// </summary>
    void Advance(float by) => paper.Size = new(this.Panel().Size.X, Math.Max(this.Panel().Size.Y, written += by));

    /// <summary>
    /// The order of the cases matters: a list of strings is an IList too, so colours, known by a
    /// '#' at the start of the first entry, must be tried before the general group. Null, empty
    /// lists and unknown types fall through to "none".
    /// </summary>
    Panel Scrap(Panel on, object? value) =>
        value switch
        {
            string text => Word(on, text),
            SoundClip clip => Sound(on, clip),
            Sprite picture => Piece(on, new(StickerSize), new Image(picture) { KeepsShape = true }),
            List<string> colours when colours is [['#', ..], ..] => Dots(on, colours),
            IList { Count: > 0 } group => Strip(
                on,
                Colour.Egg,
                strip => group.Cast<object?>().Select(each => Scrap(strip, each))
            ),
            _ => Nothing(on),
        };

    Panel Sound(Panel on, SoundClip clip)
    {
        var slip = Slip(on, Colour.Moss);
        var sign = Piece(slip, new(36, SlipHeight), new Image(Sign.Speaker) { KeepsShape = true });
        var name = Words(slip, clip.Name, 30, Colour.Cream);
        // The name starts at 54, after the speaker sign, and 14 is left on its right, which makes
        // 68.
        slip.Size = new(name.Size.X + 68, SlipHeight);
        Place(sign, 12, 0);
        Place(name, 54, (SlipHeight - name.Size.Y) / 2);
        slip.Object.Add(new Button { Clicked = { () => voice.Play(clip) } });
        return slip;
    }

    static Panel Word(Panel on, string text)
    {
        var slip = Slip(on, Colour.Sand);
        var word = Words(slip, text, 42, Colour.Ink);
        // A short word still gets a slip as wide as it is high.
        slip.Size = new(Math.Max(SlipHeight, word.Size.X + 30), SlipHeight);
        Place(word, (slip.Size.X - word.Size.X) / 2, (SlipHeight - word.Size.Y) / 2);
        return slip;
    }

    static Panel Dots(Panel on, List<string> colours) =>
        Strip(
            on,
            Colour.Sand,
            strip => colours.Select(colour => Piece(strip, new(30), new Image(GamePlayerPaper.Dot) { Colour = colour }))
        );

    static Panel Nothing(Panel on) => Words(on, "none", 27, Colour.Kraft);

    /// <summary>
    /// The slip has to exist before its scraps, which are its children, but its size is known only
    /// after them, so it is set last. Two dots of 30 stand at 8 and 42 and leave "left" at 76,
    /// which gives a strip 80 wide and 46 high with a rim of 8 all round.
    /// </summary>
    static Panel Strip(Panel on, Rgba colour, Func<Panel, IEnumerable<Panel>> fill)
    {
        const float rim = 8;
        var strip = Slip(on, colour);
        var (left, height) = (rim, 0f);
        foreach (var scrap in fill(strip))
        {
            Place(scrap, left, rim);
            (left, height) = (left + scrap.Size.X + rim / 2, Math.Max(height, scrap.Size.Y));
        }
        strip.Size = new(left + rim / 2, height + 2 * rim);
        return strip;
    }

    static Panel Slip(Panel on, Rgba colour) => Piece(on, default, new Image(GamePlayerPaper.Slip) { Colour = colour });

    static Panel Words(Panel on, string text, float size, Rgba colour)
    {
        var words = new TextRenderer(text, size)
        {
            Colour = colour,
            HasTags = false,
            Wraps = false,
        };
        return Piece(on, new(words.Width, words.Height), words);
    }

    /// <summary>
    /// Anchor and pivot are both the top left corner, so Place can measure from the parent's corner
    /// to the piece's own.
    /// </summary>
    static Panel Piece(Panel on, Vector2 size, Renderer picture) =>
        on.Put("Scrap", new Panel(size.X, size.Y) { Anchor = Anchor.TopLeft, Pivot = new(0, 1) }, picture).Panel();

    static void Place(Panel piece, float left, float top) => piece.Offset = new(left, -top);
}
