using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Toybox.ZoomingGame;

/// <summary>It comes down on two threads, and shows the word that all the sounds have made.</summary>
sealed class WordBoard(LetterColours colours) : Component
{
    public static readonly Sheet Sheet = new("word-board");

    const int Order = 60;
    const float BetweenPartAndWhole = 0.7f;
    const float LargestLetters = 1.5f;
    const float WidestWord = 5;
    const float Spoken = 1.15f;

    static readonly Vector2 above = Screen.Spot(960, -700);
    static readonly Vector2 middle = Screen.Spot(960, 560);
    static readonly Sprite paper = Sheet.Add("board", Draw, lift: 12);

    StageObject word = null!;
    StageObject? picture;

    public Tween Show(Sprite? image)
    {
        word.IsOn = false;
        picture = Object.Put("Picture", new Springy(), new Vector2(0, 0.85f)).Object;
        picture.PutPicture(image, size: 2.7f, order: Order + 1);
        return this.MoveTo(middle, 0.7f).Eased(Ease.OutBack);
    }

    /// <summary>What is taught in it lights up and is heard first, and then the whole word.</summary>
    public Story Read(StandardCurriculumData whole, StandardCurriculumData taught)
    {
        var part = Write(whole.Text, taught.Text);
        word.IsOn = true;
        if (taught != whole)
        {
            yield return Read(taught.Audio, part, [part]);
            yield return Wait.Seconds(BetweenPartAndWhole);
        }
        yield return Read(whole.Audio, word, word.AllInChildren<TextRenderer>());
    }

    /// <summary>Its picture leaves it from here.</summary>
    public Vector2 HandOver()
    {
        picture!.Destroy();
        return picture.Position.AsVector2();
    }

    public Tween GoAway() => this.MoveTo(above, 0.5f).Eased(Ease.InBack);

    protected override void OnCreated()
    {
        Object.Position = new Vector3(above, 0);
        Object.Put("Paper", new SpriteRenderer(paper) { Order = Order });
        word = new StageObject("Word", Object) { LocalPosition = new Vector3(0, -1.42f, 0) };
    }

    // What is taught is a piece of its own, so close to the others that the word is read as one.
    TextRenderer Write(string text, string taught)
    {
        word.Children.ToList().ForEach(piece => piece.Destroy());
        var at = text.IndexOf(taught, StringComparison.OrdinalIgnoreCase);
        var size = Math.Min(LargestLetters, WidestWord / new TextRenderer(text, 1).Width);
        var (start, end) = at < 0 ? (0, text.Length) : (at, at + taught.Length);
        List<TextRenderer> pieces = [Piece(text[..start]), Piece(text[start..end]), Piece(text[end..])];
        var left = -pieces.Sum(piece => piece.Width) / 2;
        foreach (var piece in pieces)
        {
            word.Put("Piece", piece, new Vector2(left + piece.Width / 2, -size / 4));
            left += piece.Width;
        }
        return pieces[1];

        TextRenderer Piece(string letters) =>
            new(letters, size)
            {
                Colour = colours.TextNormalColor,
                Level = Level.Baseline,
                Lift = 0.02f,
                Order = Order + 1,
            };
    }

    Routine Read(SoundClip? clip, IPlaced swelling, List<TextRenderer> spoken)
    {
        return StartRoutine(Reading());

        Story Reading()
        {
            spoken.ForEach(piece => colours.Highlight(piece, isSpoken: true));
            swelling.ScaleTo(Spoken, 0.2f);
            yield return clip.PlayCurriculum().AsDelay();
            spoken.ForEach(piece => colours.Highlight(piece, isSpoken: false));
            yield return swelling.ScaleTo(1, 0.2f);
        }
    }

    static void Draw(SKCanvas c)
    {
        foreach (var x in new[] { -260, 260 })
            c.Thread(x, -900, -270);
        c.Cut(Box(-340, -290, 680, 590, 40), Colour.Teal, 12, Dots(Tone(Colour.Teal, .2f), 6, 46, .4f));
        c.Cut(Box(-306, -256, 612, 522, 28), Colour.Cream, 5);
        foreach (var x in new[] { -316, 316 })
            c.Brad(x, -268, 9);
    }
}
