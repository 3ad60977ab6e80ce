namespace Corvanta.Games.Toybox.TapTheHatGame;

/// <summary>All that one look of the game has of its own.</summary>
abstract class Dressing
{
    /// <summary>Of the sound table, if it has takes of its own.</summary>
    public virtual string? Sounds => null;

    public abstract Sheet Sheet { get; }

    /// <summary>The sheet that its hoppers are on.</summary>
    public abstract Puppet[] Hoppers { get; }

    public virtual float HopperSize => 1;

    /// <summary>Of one that shows all it has, in units.</summary>
    public virtual float HopperHeight => 1.9f;

    /// <summary>What they leave behind in the air.</summary>
    public virtual ParticleKind Trail => ParticleKind.Sparkles with { Rate = 22 };

    /// <summary>Where the hoppers wait to be picked, each at its place.</summary>
    public abstract Vector2[] Perches { get; }

    public abstract Hideout[] Hideouts { get; }

    /// <summary>What is counted comes out of the hopper itself, not out of a present.</summary>
    public virtual bool HasBubbles => false;

    /// <summary>Where the picked one shows what it has.</summary>
    public virtual Vector2 Middle => Screen.Spot(960, 1120);

    public virtual TapTheHatAudioDB Comes => TapTheHatAudioDB.Bells_Martian_Wave;

    public virtual TapTheHatAudioDB Goes => TapTheHatAudioDB.Gingerbread_Man_Jump_TrayDown;

    public virtual TapTheHatAudioDB Gargles => TapTheHatAudioDB.SFX_LiquidBubbling;

    public virtual TapTheHatAudioDB Spits => TapTheHatAudioDB.SFX_LiquidDrained;

    public static Dressing Of(Look look) =>
        look switch
        {
            Look.HomeAndFamily => new Parlour(),
            Look.MagicShow => new MagicShow(),
            _ => new Seabed(),
        };

    /// <summary>Back to front.</summary>
    public abstract void PutScenery(StageObject stage);

    /// <summary>For furniture: it does not wobble, but it can be knocked on.</summary>
    protected static Tappable Heavy() =>
        new()
        {
            Tapped =
            {
                () => TapTheHatAudioDB.SFX_Tap.Play(),
                () => Particles.Burst(ParticleKind.Sparks, Input.InWorld),
            },
        };

    /// <summary>For the last bow the lights go out.</summary>
    public virtual bool IsTheatre => false;

    /// <summary>Who is to take part in it comes forward.</summary>
    public virtual Beat SetStage() => Wait.Frame;

    /// <summary>Where they all end up, the picked one first, and at how many times their size.</summary>
    public abstract (Vector2 At, float Size) Finale(int place);

    /// <summary>While they are cheering.</summary>
    public virtual Story Encore(Hopper hero)
    {
        yield return Wait.Seconds(2.6f);
    }
}
