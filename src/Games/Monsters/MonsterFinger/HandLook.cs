namespace Corvanta.Games.Monsters.MonsterFingerGame;

/// <summary>Whose hands they are.</summary>
public enum Skin
{
    ALIENS,
    MONSTER,
}

/// <summary>All that one look of the game has of its own.</summary>
abstract class HandLook
{
    /// <summary>More hands have no room.</summary>
    public const int MostHands = 4;

    /// <summary>Nor have more on one hand.</summary>
    public const int MostFingers = 5;

    protected static readonly Vector2 Corner = Screen.Spot(0, 0);

    public abstract IEnumerable<Asset> Needs { get; }

    /// <summary>Those who perform in the end; the first is there from the beginning.</summary>
    public abstract Troupe Troupe { get; }

    /// <summary>Half the height of what is seen of an opened hand.</summary>
    public abstract float CloseUpSize { get; }

    public abstract MonsterFingerAudioDB Music { get; }
    public abstract MonsterFingerAudioDB Victory { get; }
    public abstract MonsterFingerAudioDB HandComes { get; }
    public abstract MonsterFingerAudioDB FingerRises { get; }
    public abstract MonsterFingerAudioDB Jazz { get; }

    public static HandLook Of(Skin skin) => skin == Skin.MONSTER ? new Wardrobe() : new GlassHouse();

    /// <summary>Behind the hands.</summary>
    public abstract void PutScenery(StageObject stage);

    /// <summary>One of so many hands, still out of sight.</summary>
    public abstract Hand PutHand(
        StageObject stage,
        int number,
        int count,
        Question question,
        LetterColours colours,
        Lesson lesson
    );

    /// <summary>In front of them.</summary>
    public abstract void PutHost(StageObject stage, Performer host);

    public abstract Tween Bring(Hand hand);

    public abstract Beat TakeAway(Hand hand);

    /// <summary>The last finger is up: its card is to be seen, if it was not.</summary>
    public abstract Beat Reveal(Hand hand);
}
