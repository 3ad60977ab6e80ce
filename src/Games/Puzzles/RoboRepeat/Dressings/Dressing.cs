using Sounds = Corvanta.Dovodizudud.RoboRepeat.RoboRepeatAudioDB.Clips;

namespace Corvanta.Dovodizudud.RoboRepeat;

/// <summary>What one look of the game shows, and what happens there in its own way.</summary>
abstract class Dressing
{
    readonly Queue<SpriteRenderer> lamps = new();
    readonly List<SpriteRenderer> lit = [];

    public abstract string Paper { get; }

    public abstract Sheet Sheet { get; }

    public abstract Sprite PlatformBack { get; }

    /// <summary>What hides the feet of those who stand there, if anything does.</summary>
    public virtual Sprite? PlatformFront => null;

    /// <summary>How deep they sit in it.</summary>
    public virtual float StandHeight => 0;

    /// <summary>At least two.</summary>
    public abstract Look[] Looks { get; }

    /// <summary>Who explains the game.</summary>
    public abstract Actor Host { get; }

    /// <summary>Said once the first ones have come.</summary>
    public abstract Sounds Task { get; }

    public abstract Sounds LastWords { get; }

    /// <summary>How much nearer the platform comes at the end.</summary>
    public virtual float PartySize => 1;

    /// <summary>What all do at the end.</summary>
    public virtual string PartyHabit => "dance";

    protected abstract Sprite DarkLamp { get; }

    protected abstract Sprite BrightLamp { get; }

    /// <summary>Back to front, behind all that the game itself puts there.</summary>
    public abstract void Furnish(StageObject stage);

    /// <summary>While the first ones come.</summary>
    public virtual Story Welcome()
    {
        yield return Host.Play("wave");
    }

    /// <summary>From the wings to where they stand.</summary>
    public abstract Story BringIn(IReadOnlyList<Chatterer> newcomers, bool fromLeft);

    /// <summary>Where those who have found each other meet at the end, counted from the platform.</summary>
    public abstract Vector2 PlaceOf(int pair, bool isLeft);

    /// <summary>They are all there.</summary>
    public abstract Story Celebrate(IReadOnlyList<Chatterer> guests, StageObject party);

    /// <summary>One for each pair that is to be found.</summary>
    public void HangLamps(StageObject stage, int count)
    {
        for (var i = 0; i < count; i++)
        {
            var share = (i + 1f) / (count + 1);
            var hook = Screen.Spot(580 + 760 * share, 152 - 46 * float.SinPi(share));
            lamps.Enqueue(
                stage
                    .Put("Lamp", new SpriteRenderer(DarkLamp) { Order = 1 }, hook)
                    .With(new Toy(() => Sounds.SFX_ScaleUp.Play()) { Swings = true })
            );
        }
    }

    /// <summary>One more pair has been found.</summary>
    public void LightLamp()
    {
        if (!lamps.TryDequeue(out var lamp))
            return;
        lamp.Sprite = BrightLamp;
        lit.Insert(0, lamp);
    }

    /// <summary>Those that are lit, the latest first.</summary>
    public void RingLamps()
    {
        foreach (var (i, each) in lit.Index())
            Tween.Rest(each, 0.12f * i).Then(() => Ring(each));
    }

    static void Ring(SpriteRenderer lamp)
    {
        Sounds.SFX_ScaleUp.Play();
        lamp.Object.Need<Springy>().Nudge(240);
        Particles.Burst(ParticleKind.Stars, lamp.Object.Position.AsVector2() - Vector2.UnitY / 2);
    }
}
