namespace Corvanta.Games.Empty;

[Scene("_Empty")]
public sealed class EmptyGame : Storyboard
{
    static readonly PictureFile cat = new("CurriculumImages/Flashcards/cat.webp");

    Tappable picture = null!;

    protected override IEnumerable<Asset> Needs => [cat];

    protected override void Cast() => picture = Put("cat", new SpriteRenderer(cat)).Object.Add(new Tappable());

    protected override Story Play()
    {
        yield return picture.Tap();
        yield return picture.ScaleTo(1.2f, 0.2f).ThereAndBack();
        Object.Add(Cue.End());
    }
}
