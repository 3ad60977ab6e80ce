using Corvanta.Look.Cast;
using Corvanta.Look.Worlds.Travel;

namespace Corvanta.ProgressionSystem.LostCompass;

/// <summary>
/// The last bit has joined the key. All of them ring in their order, zore light up the night around it, bunnies look out of
/// the hedge, and it flies to the little door.
/// </summary>
sealed class WholeKeyFilm(Key key, KeyHangerDoor door) : Component
{
    const float Largest = 1.12f;
    const float NightSeconds = 1.2f;
    const float LowestTone = 0.7f;
    const float HighestTone = 1.6f;

    static readonly SoundTable sounds = KeyHangerDoor.Sounds;
    static readonly SoundClip fireworks = SoundClip.At("Effects/fireworks.ogg");
    static readonly SoundClip swarm = SoundClip.At("Effects/points-fly-in.ogg");
    static readonly SoundClip cheers = SoundClip.At("Effects/bunnies-cheer.ogg");
    static readonly SoundClip note = SoundClip.At("Effects/celesta-note.ogg");
    static readonly SoundClip unlocked = SoundClip.At("Effects/lock-open.ogg");
    static readonly Vector2 middle = new(0, 1.9f);

    readonly SoundSource effects = new() { Group = Mixer.Effects };
    readonly SoundSource ringing = new() { Group = Mixer.Effects };
    readonly DarkBackground night = new(KeyOrder - 2);

    /// <summary>The key lies in front of the night.</summary>
    const int KeyOrder = 20;

    public static Asset[] Needs => [ZoreParts.Sheet, Friends.Bunny, fireworks, swarm, cheers, note, unlocked];

    public Story Show()
    {
        key.Object.Add(new SortingGroup { Order = KeyOrder });
        effects.Play(sounds["FinalKeyMusic"]);
        yield return Wait.For(RingAll());

        night.ShowDarkBackground();
        var rays = Object.Put(
            "Rays",
            new SpriteRenderer(ZoreParts.Rays) { Order = KeyOrder - 1 },
            new Vector2(0, 0.4f)
        );
        rays.Sized(0.01f).ScaleTo(1.7f, NightSeconds).Eased(Ease.OutBack);
        rays.TurnBy(150, 20).Eased(Ease.Linear);
        key.ScaleTo(Largest, NightSeconds).Eased(Ease.InOutCubic);
        yield return key.MoveTo(middle, NightSeconds).Eased(Ease.InOutCubic);
        foreach (var section in key.KeySections)
        {
            Particles.Burst(ParticleKind.Stars with { Burst = 12 }, section.Object.Position.AsVector2());
            yield return section.PunchScale(0.25f, 0.22f);
        }

        effects.Overlay(swarm);
        var bunnies = ((float[])[-6, -3.4f, 3.4f, 6]).Select(PutBunny).ToList();
        foreach (var (i, bunny) in bunnies.Index())
            bunny.MoveBy(new Vector2(0, 3.1f), 0.6f).Eased(Ease.OutBack).After(0.2f * i);
        for (var zore = 0; zore < 36; zore++)
        {
            StartRoutine(FlyIn(zore));
            yield return Wait.Seconds(0.06f);
        }
        effects.Overlay(cheers);
        bunnies.ForEach(bunny => bunny.Play("cheer"));
        for (var rocket = 0; rocket < 7; rocket++)
        {
            var at = new Vector2(rocket % 2 == 0 ? -5.5f : 5.5f, 1 + rocket * 1.7f % 3);
            effects.Overlay(fireworks);
            Particles.Burst(ParticleKind.Confetti with { Burst = 30 }, at);
            Particles.Burst(ParticleKind.Stars with { Burst = 18 }, at);
            if (rocket % 3 == 0)
                key.PunchTurn(9, 0.8f, vibrato: 3);
            yield return Wait.Seconds(0.45f);
        }

        rays.ScaleTo(0, 0.6f).Eased(Ease.InBack);
        night.HideDarkBackground();
        bunnies.ForEach(bunny => bunny.MoveBy(new Vector2(0, -3.4f), 0.5f).Eased(Ease.InBack));
        yield return key.ScaleTo(0.3f, 1).Eased(Ease.InOutCubic);
        yield return key.JumpTo(door.Object.Position.AsVector2() + new Vector2(0.3f, 2.1f), 1, 0.9f);
        effects.Overlay(unlocked);
        yield return key.TurnBy(-90, 0.5f).Eased(Ease.InOutSine);
        yield return door.Open();
    }

    protected override void OnCreated()
    {
        Object.Add(effects);
        Object.Add(ringing);
        Object.Put("Night", night);
    }

    // Up a scale, from the first to the last.
    Story RingAll()
    {
        var bits = key.KeySections.SelectMany(section => section.KeyBits).ToList();
        foreach (var section in key.KeySections)
            section.ShowGoldenKey(false);
        foreach (var (i, bit) in bits.Index())
        {
            ringing.Pitch = float.Lerp(LowestTone, HighestTone, (float)i / bits.Count);
            ringing.Overlay(note);
            bit.PunchScale(0.5f, 0.4f);
            Particles.Burst(ParticleKind.Sparkles with { Rate = 0, Burst = 5 }, bit.Object.Position.AsVector2());
            if (i % 3 == 2)
                key.KeySections[i / 3].ShowGoldenKey(true);
            yield return Wait.Seconds(0.15f);
        }
    }

    Story FlyIn(int number)
    {
        var (y, x) = MathF.SinCos(number * 2.4f);
        var zore = Object.Put(
            "Zore",
            new SpriteRenderer(ZoreParts.Zore) { Order = KeyOrder + 5 },
            10 * new Vector2(x, y)
        );
        zore.Sized(0.7f).TurnBy(300, 1.1f);
        yield return zore.JumpTo(middle + new Vector2(0, -1 - number % 5 * 0.7f), 2 * x, 1.1f).Eased(Ease.InSine);
        zore.Object.Destroy();
    }

    Actor PutBunny(float x) =>
        Object
            .Put("Bunny", new Actor(Friends.Bunny) { Order = KeyOrder + 8, HasShadow = false }, new Vector2(x, -8))
            .Sized(1.3f);
}
