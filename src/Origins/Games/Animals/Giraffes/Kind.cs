namespace Corvanta.Games.Animals.GiraffesGame;

/// <summary>What the giraffes sort the cards into, such as fruit. All that is said about it stands in a table of its own.</summary>
sealed class Kind(string id, string name)
{
    readonly SoundTable lines = SoundTable.Named($"DuzOzo.Audio.Category.{id}");

    public string Id => id;

    public string Name => name;

    /// <summary>As the kit knows what is asked for.</summary>
    public Item Item { get; } = new(name, null, null, null);

    public SoundEntry Box => lines["CategoryBoxDialogue/BoxTappingDialogue"];

    public SoundEntry Another => lines["CategoryBoxDialogue/CardCollectingDialogue"];

    public SoundEntry Right => lines["CorrectAnswer/ca"];

    public SoundEntry Pointed => lines["WrongAnswer/wa"];

    public SoundEntry AskedBy(Neighbour who) => lines[$"Name/Category{who.Voice}"];

    /// <summary>There are three of them, counted from 0.</summary>
    public SoundEntry Hint(int number) => lines[$"Hint/Hint{number % 3 + 1}"];
}
