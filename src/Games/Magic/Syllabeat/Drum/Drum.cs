using Sounds = Corvanta.Dovodizudud.Syllabeat.SyllabeatAudioData.NAME;

namespace Corvanta.Dovodizudud.Syllabeat;

/// <summary>It booms under every finger. The picture of the word lies on its skin, and jumps.</summary>
sealed class Drum : CentralObject
{
    const float Turning = 0.22f;
    const float PictureSize = 2.9f;
    const float RollingOut = 14;

    readonly SpriteRenderer ring = new(Bandstand.Ring);
    StageObject skin = null!;
    StageObject? picture;

    public event Action? Struck;

    public override Vector2 Middle => skin.Position.AsVector2();

    /// <summary>It rolls onto its stand.</summary>
    public Beat RollIn()
    {
        Object.LocalAngle = Bandstand.RollingAngle;
        Sounds.SpinIn.Play();
        return this.MoveXTo(Bandstand.DrumPlace.X, 1.1f)
            .Eased(Ease.OutCubic)
            .With(this.TurnBy(-Bandstand.RollingAngle, 1.1f).Eased(Ease.OutCubic))
            .Then(this.PunchTurn(5, 0.5f, vibrato: 4));
    }

    /// <summary>Off its stand, and out on the other side.</summary>
    public Beat RollOut(float seconds) =>
        this.MoveXTo(Bandstand.DrumPlace.X + RollingOut, seconds)
            .Eased(Ease.InSine)
            .With(this.TurnBy(-RollingOut / Bandstand.DrumRadius * 57.3f, seconds).Eased(Ease.InSine));

    /// <summary>It turns round, and has another picture on its skin, or none.</summary>
    public Beat Show(Sprite? image)
    {
        if (picture == null && image == null)
            return Wait.Frame;
        Sounds.SpinOut.Play();
        return skin.ScaleXTo(0, Turning)
            .Eased(Ease.InSine)
            .Then(() => Swap(image))
            .Then(skin.ScaleXTo(1, Turning).Eased(Ease.OutBack));
    }

    /// <summary>A ring in the colour of the beat springs out of it.</summary>
    public void Ring(Rgba colour)
    {
        ring.Colour = colour;
        ring.Object.LocalScale = new Vector3(0.5f, 0.5f, 1);
        ring.ScaleTo(1.16f, 0.2f).Eased(Ease.OutQuad).Then(ring.ScaleTo(0.5f, 0.25f).Eased(Ease.InQuad));
    }

    /// <summary>It shows where to tap.</summary>
    public void Jiggle()
    {
        Sounds.DrumShake.Play();
        this.ShakeTurn(9, 0.8f);
    }

    /// <summary>As if a stick had hit it.</summary>
    public void Boom()
    {
        Sounds.Drum.Play();
        skin.PunchScale(-0.07f, 0.3f, vibrato: 8);
        picture?.Punch(new Vector2(0, 0.3f), 0.35f, vibrato: 6);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Put("Ring", ring).Object.LocalScale = new Vector3(0.5f, 0.5f, 1);
        Object.Add(new CircleCollider(Bandstand.DrumRadius));
        Object.Put("Rim", new SpriteRenderer(Bandstand.Rim));
        skin = Object.Put("Middle", new SpriteRenderer(Bandstand.Skin)).Object;
    }

    protected override void OnTapped()
    {
        Boom();
        Struck?.Invoke();
    }

    void Swap(Sprite? image)
    {
        picture?.Destroy();
        picture = null;
        if (image != null)
            picture = new StageObject("Word", skin);
        picture?.PutPicture(image, PictureSize);
    }
}
