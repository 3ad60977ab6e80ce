using Sounds = Corvanta.Dovodizudud.Syllabeat.SyllabeatAudioData.NAME;

namespace Corvanta.Dovodizudud.Syllabeat;

/// <summary>It bears a number. With each star that a tap frees it gets smaller, and at last it bursts.</summary>
sealed class Cloud : CentralObject
{
    const float SmallestCloudSize = 0.8f;

    // Around its topmost puff, too, which rises above the number.
    static readonly Vector2[] outline =
    [
        new(-3, -1.8f),
        new(3, -1.8f),
        new(3, 0.8f),
        new(1.4f, 2.5f),
        new(-0.9f, 2.5f),
        new(-3, 0.8f),
    ];

    readonly Actor paper = new(CloudSky.Cloud) { HasShadow = false };
    readonly TextRenderer number = new("", 3.1f)
    {
        Colour = Colour.Coral,
        Lift = 0.03f,
        Order = 1,
    };
    StageObject body = null!;

    public override Vector2 Middle => body.Position.AsVector2();

    /// <summary>It comes down with a new number.</summary>
    public Beat Bring(string text)
    {
        number.Text = text;
        body.LocalScale = Vector3.One;
        Object.IsOn = true;
        Object.Position = new Vector3(CloudSky.CloudPlace + new Vector2(0, 11), Object.Position.Z);
        Sounds.SpinIn.Play();
        return this.MoveYTo(CloudSky.CloudPlace.Y, 1.1f).Eased(Ease.OutBack);
    }

    /// <param name="share">Of its stars, how many are out.</param>
    public void Shrink(float share)
    {
        var size = float.Lerp(1, SmallestCloudSize, share);
        body.ScaleTo(size * 1.08f, 0.08f).Then(body.ScaleTo(size, 0.2f).Eased(Ease.OutBack));
    }

    public void CountAloud() => number.PunchScale(0.18f, 0.4f, vibrato: 3);

    /// <summary>So many taps tickle. It is over when the sneeze is out.</summary>
    public Beat Sneeze()
    {
        Sounds.Sneeze.Play();
        paper.Play("sneeze");
        body.ScaleBy(1.25f, 1.2f).Eased(Ease.InOutSine);
        return Wait.Seconds(1.35f);
    }

    public void Burst()
    {
        Sounds.CloudBurst.Play();
        Particles.Burst(ParticleKind.Dust, Middle);
        Particles.Burst(ParticleKind.Stars, Middle);
        body.ScaleTo(1.15f, 0.12f).Then(body.ScaleTo(0, 0.18f).Eased(Ease.InBack)).Then(() => Object.IsOn = false);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        body = Object.Put("Middle", paper).Object;
        body.Put("Number", number, new Vector2(0.08f, 0.55f));
        Object.Add(new PolygonCollider(outline));
    }

    protected override void OnTapped()
    {
        Sounds.Drum.Play();
        paper.Play("giggle");
        body.Punch(new Vector2(0, -0.15f), 0.3f, vibrato: 6);
    }
}
