using Sounds = Corvanta.Dovodizudud.Syllabeat.SyllabeatAudioData.NAME;

namespace Corvanta.Dovodizudud.Syllabeat;

/// <summary>A bud for each sound of a word. A light of the wand opens it; open, it says its sound when it is tapped.</summary>
sealed class SoundFlower(StandardCurriculumData sound, Rgba colour) : Component
{
    readonly Springy spring = new();
    StageObject bud = null!;
    StageObject blossom = null!;

    public bool IsOpen { get; private set; }

    public Tween Grow(float after) => this.ScaleTo(1, 0.5f).Eased(Ease.OutBack).After(after);

    public Tween Wither() => this.ScaleTo(0, 0.3f).Eased(Ease.InBack).Then(Object.Destroy);

    public void Open()
    {
        IsOpen = true;
        bud.ScaleTo(0, 0.12f);
        blossom.IsOn = true;
        blossom.LocalScale = new Vector3(0.1f, 0.1f, 1);
        blossom.ScaleTo(1, 0.4f).Eased(Ease.OutBack);
        Particles.Burst(ParticleKind.Sparkles, Object.Position.AsVector2());
    }

    /// <summary>Over when the next may speak.</summary>
    public Beat Say()
    {
        Nod();
        return sound.Audio.PlayInTurn();
    }

    protected override void OnCreated()
    {
        Object.LocalScale = new Vector3(0.01f, 0.01f, 1);
        Object.Add(spring);
        Object.Add(new CircleCollider(0.95f));
        Object.Add(new Tappable()).Tapped.Add(Answer);
        Object.Put("Stem", new SpriteRenderer(BirchWood.Stem));
        bud = Object.Put("Bud", new SpriteRenderer(BirchWood.Bud) { Colour = colour }).Object;
        blossom = new StageObject("Blossom", Object);
        blossom.Put("Petals", new SpriteRenderer(BirchWood.Petals) { Colour = colour });
        blossom.Put("Heart", new SpriteRenderer(BirchWood.Heart));
        blossom.Put(
            "Letters",
            new TextRenderer(sound.Text, sound.Text.Length > 2 ? 0.6f : 0.85f) { Colour = Colour.Coral }
        );
        blossom.IsOn = false;
    }

    void Answer()
    {
        spring.Nudge();
        if (!IsOpen)
        {
            Sounds.Tap.Play();
            return;
        }
        Nod();
        sound.Audio.PlayAside();
    }

    void Nod() => blossom.PunchScale(0.16f, 0.5f, vibrato: 3);
}
