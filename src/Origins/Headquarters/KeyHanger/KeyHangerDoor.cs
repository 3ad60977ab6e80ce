namespace Corvanta.ProgressionSystem.LostCompass;

/// <summary>The little door. Each new bit lets it open for a moment.</summary>
public sealed class KeyHangerDoor : Component
{
    // As far as it opens: a door that is cut from paper is seen at its edge.
    const float Ajar = 0.22f;

    public static SoundTable Sounds { get; } = SoundTable.Named("LostCompass.Scene");

    readonly SoundSource effects = new() { Group = Mixer.Effects };
    StageObject leaf = null!;

    public Beat Open()
    {
        effects.Play(Sounds["DoorOpen"]);
        Particles.Burst(
            ParticleKind.Sparkles with
            {
                Burst = 24,
                Rate = 0,
            },
            Object.Position.AsVector2() + Vector2.UnitY * 2
        );
        return leaf.ScaleXTo(Ajar, 0.9f).Eased(Ease.OutBack);
    }

    public Beat Close()
    {
        effects.Play(Sounds["DoorClose"]);
        return leaf.ScaleXTo(1, 0.6f).Eased(Ease.InCubic);
    }

    /// <summary>Somebody tries it before its key is whole.</summary>
    public void Rattle()
    {
        effects.Play(Sounds["DoorLocked"]);
        leaf.ShakeTurn(2, 0.4f, vibrato: 8);
    }

    protected override void OnCreated()
    {
        Object.Add(effects);
        Object.Put("Frame", new SpriteRenderer(KeyHangerScenery.Frame));
        leaf = Object
            .Put("Leaf", new SpriteRenderer(KeyHangerScenery.Leaf), new Vector2(KeyHangerScenery.LeafHinge, 0))
            .Object;
    }
}
