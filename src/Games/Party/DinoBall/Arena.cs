namespace Corvanta.Games.Party.DinoBallGame;

/// <summary>Where it is played.</summary>
public enum Theme
{
    Sports,
    NurseryRhymes,
}

/// <summary>All that one look of the game has of its own.</summary>
abstract class Arena
{
    public abstract Sheet Sheet { get; }

    /// <summary>To the left and to the right, drawn facing right. The first one speaks.</summary>
    public abstract Puppet[] Players { get; }

    public abstract string Speaker { get; }

    public abstract float PlayerSize { get; }

    /// <summary>What both players wear in the colour of their team, and on which part.</summary>
    public abstract (Sprite Paper, string Part) TeamWear { get; }

    /// <summary>Others who are to be seen.</summary>
    public virtual IEnumerable<Puppet> Onlookers => [];

    /// <summary>The board, around the place where balls are to go.</summary>
    public abstract Sprite Board { get; }

    /// <summary>What is in front of a ball that falls through.</summary>
    public virtual Sprite? Rim => null;

    /// <summary>What the speaker says when another ball comes back.</summary>
    public virtual DinoBallAudioDB Regret => DinoBallAudioDB.Dialogue_WrongAnswer;

    /// <summary>How heavy things are.</summary>
    public virtual float Gravity => 1;

    /// <summary>Of a ball high up in the air, beside one on the ground.</summary>
    public virtual float SizeFarUp => 1;

    /// <summary>The rest of the place is dimmed while the board speaks.</summary>
    public virtual bool Darkens => false;

    /// <summary>How near the camera comes to a shot.</summary>
    public virtual float CloseUpSize => 3.9f;

    public static Arena Of(Theme theme) => theme == Theme.Sports ? new Court() : new Meadow();

    public abstract Sprite Ball(int number);

    /// <summary>Back to front, around the walls that balls bounce off.</summary>
    public abstract void PutScenery(StageObject stage);

    /// <summary>From where it is now, it can be thrown in.</summary>
    public virtual bool Takes(Ball ball) => true;

    /// <summary>The way of a ball that matches, until it is left to itself.</summary>
    public abstract Story Send(Ball ball);

    /// <summary>Those who have watched are glad, too.</summary>
    public abstract void Cheer();

    /// <summary>After the last question.</summary>
    public abstract Story Celebrate(DinoBall game);
}
