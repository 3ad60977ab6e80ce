using Sounds = Corvanta.Dovodizudud.Syllabeat.SyllabeatAudioData.NAME;

namespace Corvanta.Dovodizudud.Syllabeat;

/// <summary>One tap on the cloud, with its number, if it was counted. Tapped itself, it twinkles and says that again.</summary>
/// <param name="cloud">The number of the one that it comes from.</param>
sealed class CountedStar(int cloud, int? count = null, SoundClip? says = null, float size = 1) : Component
{
    public Beat FlyTo(Vector2 place, float seconds)
    {
        Object.LocalScale = new Vector3(0.3f, 0.3f, 1);
        this.ScaleTo(size, seconds);
        this.TurnBy(360, seconds);
        return this.JumpTo(place, 1.2f, seconds).Eased(Ease.OutCubic).Then(() => this.PunchScale(0.2f, 0.3f));
    }

    /// <summary>Whoever catches it takes it along.</summary>
    public void BeCaught(IPlaced by)
    {
        Sounds.WipeOff.Play();
        Particles.Burst(ParticleKind.Sparkles, Object.Position.AsVector2());
        this.TurnBy(-360, 0.35f);
        this.ScaleTo(0, 0.35f).Eased(Ease.InBack).Meanwhile(() => Follow(by)).Then(Object.Destroy);
    }

    protected override void OnCreated()
    {
        Object.Add(new SpriteRenderer(CloudSky.StarOf(cloud)));
        Object.Put("Number", new TextRenderer($"{count}", 0.62f) { Order = 1 });
        var touch = Object.Add(new Tappable());
        touch.Tapped.Add(() => this.PunchScale(0.25f, 0.4f));
        touch.Tapped.Add(() => says.PlayAside());
        touch.Tapped.Add(() => Sounds.Tap.Play());
    }

    void Follow(IPlaced horse) =>
        Object.Position = Vector3.Lerp(Object.Position, horse.Object.Position + Vector3.UnitY, 0.15f);
}
