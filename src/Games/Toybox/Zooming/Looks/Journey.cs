namespace Corvanta.Games.Toybox.ZoomingGame;

/// <summary>All that one look of the game has of its own.</summary>
abstract class Journey
{
    public abstract Sheet Sheet { get; }

    public abstract Puppet Traveller { get; }

    /// <summary>Other puppets of its scenery.</summary>
    public virtual Puppet[] Friends => [];

    /// <summary>Of the finger's push, in units a second.</summary>
    public virtual float Pace => 3.2f;

    /// <summary>By so much it is faster where its way falls, and slower where that climbs.</summary>
    public virtual float Slippery => 0;

    /// <summary>In units, from the middle of the traveller to that of what it reaches.</summary>
    public virtual float Reach => 2;

    public abstract float TrailWidth { get; }

    public abstract Rgba TrailColour { get; }

    /// <summary>They take turns, each with its picture.</summary>
    public abstract (Way Way, Sprite Track)[] Ways { get; }

    /// <summary>The child chooses from so many.</summary>
    public virtual int WaysAtATime => 1;

    /// <summary>Around a letter, and behind the next one.</summary>
    public abstract Sprite Ring { get; }

    public abstract Sprite Rays { get; }

    /// <summary>One for each word, at first without its picture.</summary>
    public abstract Sprite Trophy { get; }

    /// <summary>What is heard while it moves.</summary>
    public abstract ZoomingAudioDB Flight { get; }

    /// <summary>Whether it minds a finger that is faster than itself.</summary>
    public virtual bool CanBeOutrun => false;

    public static Journey Of(Theme theme) => theme == Theme.Rockets ? new Space() : new Arctic();

    /// <summary>Back to front.</summary>
    public abstract void PutScenery(StageObject stage);

    /// <summary>What lies on the way, in this order.</summary>
    public abstract IEnumerable<StandardPhonemeData> SoundsOf(Question question);

    /// <summary>After so many of them it has taken up speed, and snatches the rest as it passes.</summary>
    public virtual int UntilItRaces(int sounds) => sounds;

    public abstract StandardCurriculumData WordOf(Question question);

    /// <summary>
    /// All words are found: the traveller comes back once more with them, and takes along whoever has watched.
    /// </summary>
    public abstract Story End(Traveller traveller, Train train);

    protected static Route Through(params (float X, float Y)[] spots) =>
        Route.Through([.. spots.Select(spot => new Vector3(Screen.Spot(spot.X, spot.Y), 0))]);
}
