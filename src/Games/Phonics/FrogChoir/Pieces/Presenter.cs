using Sounds = Corvanta.Dovodizudud.Frogchoir.FrogchoirAudioDB.NAME;

namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>Comes up in front of the choir with the picture of the word. The robots' is a box with a shutter.</summary>
sealed class Presenter(Dressing dressing) : Component
{
    const float Dive = 6;
    const float WaveSeconds = 1.8f;

    readonly Actor figure = new(dressing.Presenter) { HasShadow = false, FacesLeft = dressing.PresenterFacesLeft };
    readonly SpriteRenderer picture = new();
    readonly SpriteRenderer shutter = new(dressing.Shutter);

    public StageObject Board { get; private set; } = null!;

    public void Hold(Sprite? wordPicture)
    {
        picture.Sprite = wordPicture;
        if (wordPicture is { IsLoaded: true, Bounds.Size: var size })
            picture.Size = size * dressing.PictureSize / Math.Max(size.X, size.Y);
        shutter.Object.LocalScale = Vector3.One;
    }

    public Tween SetState(SealState state) =>
        state switch
        {
            SealState.SealPopIn or SealState.SealEnding => Travel(dressing.PresenterAt, Ease.OutBack),
            SealState.SealPopOut => Travel(dressing.PresenterAt - new Vector2(0, Dive), Ease.InBack),
            SealState.SealWave => Wave(),
            _ => Tween.Rest(this, 0),
        };

    public Beat OpenShutter()
    {
        Sounds.ShutterOpen.Play();
        shutter.ScaleYTo(0, 0.9f).Eased(Ease.InBack).Then(Sparkle);
        return Wait.Seconds(1.5f);
    }

    /// <summary>For the last dance, with the last picture.</summary>
    public void Return()
    {
        SetState(SealState.SealPopIn);
        Cheer(true);
    }

    /// <summary>It dances to the finished word.</summary>
    public void Cheer(bool isOn) => figure.Play(isOn ? "cheer" : "idle");

    /// <summary>It holds the picture out to the child.</summary>
    public Tween Focus()
    {
        Sparkle();
        return Board.PunchScale(0.25f, 0.8f, vibrato: 4);
    }

    protected override void OnCreated()
    {
        Object.Position = new Vector3(dressing.PresenterAt - new Vector2(0, Dive), 0);
        Object.Add(new SortingGroup { Order = Depth.Presenter });
        Object.Put("Figure", figure).Sized(dressing.PresenterSize);
        // Who looks to the left is a mirror image, and the picture must not be.
        var card = new StageObject("Card", figure.Pin("card"))
        {
            LocalScale = new Vector3(figure.FacesLeft ? -1 : 1, 1, 1),
        };
        Board = card.Put("Board", picture, dressing.PictureAt).Object;
        card.Put("Shutter", shutter, dressing.PictureAt + new Vector2(0, dressing.PictureSize / 2));
    }

    void Sparkle() => Particles.Burst(ParticleKind.Sparkles, Board.Position.AsVector2());

    Tween Wave()
    {
        Sounds.Wave.Play();
        figure.Play("wave");
        return Tween.Over(this, WaveSeconds, Rock).Eased(Ease.Linear);

        void Rock(float share) => Object.LocalAngle = 3 * float.SinPi(share) * float.SinPi(6 * share);
    }

    Tween Travel(Vector2 to, Ease ease)
    {
        Sounds.SealPop.Play();
        Particles.Burst(dressing.Spray, Places.Shore with { X = to.X });
        return this.MoveTo(to, 0.7f).Eased(ease);
    }
}
