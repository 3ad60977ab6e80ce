namespace Corvanta.Kit;

/// <summary>When the <see cref="Guide"/> speaks. Each is an entry of the scene's own table; one that is missing is silence.</summary>
public enum Moment
{
    /// <summary>Something comes before the game itself, such as a lamp to be rubbed.</summary>
    First,

    /// <summary>The child's turn comes for the first time.</summary>
    Task,

    /// <summary>The second half of the task begins, such as painting what was found.</summary>
    Paint,

    /// <summary>The child has waited; the hand has not come yet.</summary>
    Again,

    /// <summary>The child has done what was asked.</summary>
    Right,

    /// <summary>Something else was chosen.</summary>
    Miss,

    /// <summary>The hand shows it, or the game does it.</summary>
    Help,

    /// <summary>The game is won, and everybody says goodbye.</summary>
    Done,

    /// <summary>The game is won, and there is something left to play with.</summary>
    Play,
}
