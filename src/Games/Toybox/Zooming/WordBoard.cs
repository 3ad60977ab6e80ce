using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Toybox.ZoomingGame;

/// <summary>It comes down on two threads, and shows the word that all the sounds have made.</summary>
sealed class WordBoard(LetterColours colours) : Component
{
    public static readonly Sheet Sheet = new("word-board");

    const int Order = 60;
    static readonly Vector2 above = Screen.Spot(960, -700);
    static readonly Vector2 middle = Screen.Spot(960, 560);
    static readonly Sprite paper = Sheet.Add("board", Draw, lift: 12);

    readonly Lettering lettering = new(colours, 1.5f, new Vector2(5, 1.5f));
    StageObject? picture;

    public Tween Show(Sprite? image)
    {
        lettering.Write("");
        picture = Object.Put("Picture", new Springy(), new Vector2(0, 0.85f)).Object;
        picture.PutPicture(image, size: 2.7f, order: Order + 1);
        return this.MoveTo(middle, 0.7f).Eased(Ease.OutBack);
    }

    /// <param name="taught">What is to stand out in it; if none, all of it.</param>
    public Beat Read(StandardCurriculumData word, string? taught = null)
    {
        lettering.Write(word.Text, taught);
        return lettering.Read(word.Audio);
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
        Object.Put("Word", lettering, new Vector2(0, -1.42f));
        lettering.Order = Order + 1;
    }

    static void Draw(SKCanvas c)
    {
        foreach (var x in new[] { -260, 260 })
            Thread(c, x, -900, -270);
        Cut(c, Box(-340, -290, 680, 590, 40), Colour.Teal, 12, Dots(Tone(Colour.Teal, .2f), 6, 46, .4f));
        Cut(c, Box(-306, -256, 612, 522, 28), Colour.Cream, 5);
        foreach (var x in new[] { -316, 316 })
            Brad(c, x, -268, 9);
    }
}
