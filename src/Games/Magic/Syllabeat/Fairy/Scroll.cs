using Sounds = Corvanta.Dovodizudud.Syllabeat.SyllabeatAudioData.NAME;

namespace Corvanta.Dovodizudud.Syllabeat;

/// <summary>It hangs from a branch, with a picture that has lost its colours.</summary>
sealed class Scroll : Component
{
    const float PictureSize = 2.5f;
    const float AboveTheStage = 6;

    static readonly Rgba[] tints = ["#FFFFFF", "#FBE0DC", "#DCEDF2", "#E6F0D4", "#EADFF3"];

    readonly SpriteRenderer paper = new(BirchWood.Scroll);
    readonly List<Rgba> unused = [];
    StageObject? place;
    SpriteRenderer? picture;

    public event Action? Touched;

    public Beat Hang(bool isDown)
    {
        if (isDown)
            Sounds.SpinIn.Play();
        else
            Sounds.SpinOut.Play();
        return this.MoveYTo(BirchWood.ScrollPlace.Y + (isDown ? 0 : AboveTheStage), 0.7f)
            .Eased(isDown ? Ease.OutBack : Ease.InBack);
    }

    public void Show(Sprite? image)
    {
        if (unused.Count == 0)
            unused.AddRange(tints);
        paper.Colour = Chance.Pick(unused);
        unused.Remove(paper.Colour);
        place?.Destroy();
        place = new StageObject("Word", Object);
        picture = place.PutPicture(image, PictureSize);
        picture.Effect = Effect.Grey;
        picture.Set("_Amount", 1);
    }

    public Beat GiveColours()
    {
        place?.PunchScale(0.15f, 0.7f, vibrato: 3);
        return Tween.Over(this, 0.8f, share => picture?.Set("_Amount", 1 - share));
    }

    protected override void OnCreated()
    {
        Object.Add(paper);
        var touch = Object.Add(new Tappable());
        touch.Tapped.Add(() => Sounds.Tap.Play());
        touch.Tapped.Add(() => this.PunchScale(0.06f, 0.3f));
        touch.Tapped.Add(() => Touched?.Invoke());
    }
}
