namespace Corvanta.Dovodizudud.SyllableCollider;

/// <summary>How the word machine and its pieces look, and who greets the child.</summary>
abstract class Dressing
{
    public abstract Sheet Paper { get; }

    public abstract Puppet HostPuppet { get; }

    public abstract Sprite Backdrop { get; }

    /// <summary>What stands before the machine, and bears the pieces.</summary>
    public abstract Sprite Front { get; }

    /// <summary>It lies behind an open part of the picture.</summary>
    public abstract Sprite Lit { get; }

    /// <summary>Bears the finished word, as wide as that is.</summary>
    public abstract Sprite Label { get; }

    /// <summary>Around the socket whose turn it is.</summary>
    public abstract Sprite Now { get; }

    /// <summary>What turns while the machine works.</summary>
    public abstract Sprite Wheel { get; }

    /// <summary>The table of the first words.</summary>
    public abstract SoundTable Lines { get; }

    /// <summary>How high on a piece its letters are, in units.</summary>
    public abstract float LettersHeight { get; }

    /// <summary>The entry that tells what there is to do.</summary>
    /// <param name="isOfSounds">Words are built of single sounds, not of syllables.</param>
    public abstract string GreetingFor(bool isOfSounds);

    public abstract Sprite MachineFor(int parts);

    /// <summary>A piece has one of several shapes or colours; in its socket it is lit.</summary>
    public abstract Sprite PieceOf(int kind, bool isLit);

    /// <summary>On the machine's object.</summary>
    public abstract IEnumerable<Vector2> WheelPlaces(int parts);

    /// <summary>At the end the machine muddles up the parts of all words, before it lets them out.</summary>
    public virtual bool MixesWords => false;

    /// <summary>What stands on the backdrop and can move.</summary>
    public virtual void Furnish(StageObject backdrop) { }

    /// <summary>These words are complete.</summary>
    public virtual void Applaud(IReadOnlyList<Item> words) { }

    /// <summary>Until the end this picture has been kept somewhere, and leaves that place now.</summary>
    public virtual Vector2? Release(int picture) => null;

    public abstract Actor MakeHost();

    /// <summary>Where the pictures of all words end up.</summary>
    public abstract Vector2 GalleryPlace(int picture, int of);

    /// <summary>The last thing that is seen, when all pictures are there.</summary>
    public abstract Beat End(SpriteRenderer backdrop, SpriteRenderer front, Machine machine);
}
