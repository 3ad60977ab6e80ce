namespace Corvanta.Origin.VedudRedo;

/// <summary>What Vedud says to an answer. Each game has words of its own for it.</summary>
public enum Reply
{
    Unheard,

    /// <summary>There was a voice, but no word in it.</summary>
    NoWord,
    OtherWord,
    Unsure,
    WantsToJump,
    Thinking,

    /// <summary>It was right. If it was a word, that follows.</summary>
    Understood,

    /// <summary>The word follows.</summary>
    Together,
}
