namespace Corvanta.Games.Monsters.MonsterEggGame;

/// <summary>Whose eggs they are.</summary>
public enum Skin
{
    MONSTER,
    FAIRY,
}

/// <summary>All that one look of the game has of its own.</summary>
abstract class EggLook
{
    public const int MostWords = 4;
    public const int FewestParts = 2;
    public const int MostParts = 4;

    protected static readonly Vector2 Corner = Screen.Spot(0, 0);

    public abstract Sheet Sheet { get; }
    public abstract EggPaper Eggs { get; }

    /// <summary>The big one.</summary>
    public abstract Twigs Nest { get; }

    /// <summary>The small one, from which eggs are taken.</summary>
    public abstract Twigs Cradle { get; }

    public abstract Puppet Host { get; }
    public abstract string Speaker { get; }
    public abstract float HostSize { get; }
    public abstract Vector2 HostPlace { get; }

    public abstract float EggSize { get; }
    public abstract Vector2 CradlePlace { get; }

    /// <summary>Where an egg waits in it.</summary>
    public abstract Vector2 Waiting { get; }

    /// <summary>Where the big nest stands while it is up, and how far down it goes.</summary>
    public abstract Vector2 BigNest { get; }
    public abstract Vector2 NestDepth { get; }

    /// <summary>Its height above its foot.</summary>
    public abstract float NestRim { get; }

    public abstract MonsterEggAudioDB Music { get; }
    public abstract MonsterEggAudioDB Victory { get; }

    public static EggLook Of(Skin skin) => skin == Skin.MONSTER ? new Crag() : new FlowerBed();

    /// <summary>Behind everybody.</summary>
    public abstract void PutScenery(StageObject stage);

    /// <summary>Between the big nest and the eggs.</summary>
    public abstract void PutFront(StageObject stage);

    /// <summary>The foot of one of so many places.</summary>
    public abstract Vector2 PlaceOf(int number, int count);

    /// <summary>What holds a place, such as a flower. It grows from its object.</summary>
    public virtual StageObject? PutHolder(StageObject stage, int number, int count) => null;

    /// <summary>What a word's hatched ones sit on, if it is not there yet.</summary>
    public virtual void PutPerch(StageObject stage, int word) { }

    /// <summary>One of a word's hatched ones finds its seat.</summary>
    public abstract void SetFree(Young young, Performer host, int word, int number, int count);

    /// <summary>All are out, and nobody can keep still.</summary>
    public virtual Beat Celebrate(IEnumerable<Young> all, Performer host) => Wait.Seconds(3);
}
