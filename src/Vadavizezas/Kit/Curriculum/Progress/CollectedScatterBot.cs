namespace Corvanta.Dovodizudud.Scatterbots;

/// <summary>The kinds of bot that a child rescues.</summary>
public enum ScatterbotType
{
    Round,
    Square,
    Fluffy,
    Puzzle,
    Total,
    None,
}

public enum ScatterbotColor
{
    Blue,
    Total,
}

/// <summary>The bots of one kind. Kind and colour are stored by name; an unknown name reads as the first.</summary>
public sealed class CollectedScatterBot()
{
    public string Type = "";
    public int Count;
    public string Color = nameof(ScatterbotColor.Blue);

    public CollectedScatterBot(ScatterbotType type, int count, ScatterbotColor colour)
        : this() => (BotTypeVal, Count, BotColor) = (type, count, colour);

    public ScatterbotType BotTypeVal
    {
        get => Named<ScatterbotType>(Type);
        set => Type = value.ToString();
    }

    public ScatterbotColor BotColor
    {
        get => Named<ScatterbotColor>(Color);
        set => Color = value.ToString();
    }

    static T Named<T>(string name)
        where T : struct, Enum => Enum.GetNames<T>().Contains(name) ? Enum.Parse<T>(name) : default;
}
