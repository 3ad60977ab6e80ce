namespace Corvanta.Kit;

public enum Accent
{
    American,
    British,
    Australian,
}

/// <summary>In which accent lines are spoken.</summary>
public static class Accents
{
    /// <summary>The one that is being tried out, or else the family's.</summary>
    public static Accent Current => TriedOut ?? Of(Theatre.Keep<State>().Family());

    /// <summary>Answers the code of the family's account, or none before there is one.</summary>
    public static Func<string?> Family
    {
        set => Theatre.Keep<State>().Family = value;
    }

    /// <summary>Set while a parent chooses, and none again afterwards.</summary>
    public static Accent? TriedOut
    {
        get => Theatre.Keep<State>().TriedOut;
        set => Theatre.Keep<State>().TriedOut = value;
    }

    /// <summary>By an account's code, in any case. What is not known is American.</summary>
    public static Accent Of(string? code) =>
        code?.ToLower() switch
        {
            "uk" or "gb" => Accent.British,
            "au" or "aus" => Accent.Australian,
            _ => Accent.American,
        };

    sealed class State
    {
        public Accent? TriedOut { get; set; }
        public Func<string?> Family { get; set; } = () => null;
    }
}
