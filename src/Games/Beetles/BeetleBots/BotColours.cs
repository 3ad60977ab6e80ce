namespace Corvanta.Games.Beetles.BeetleBotsGame;

/// <summary>What the five colours look like, and what they are called.</summary>
static class BotColours
{
    static readonly string[] papers = [Crayon.Red, Crayon.Yellow, Crayon.Green, Crayon.Blue, Crayon.Purple];

    public static readonly BotColour[] All = Enum.GetValues<BotColour>();

    /// <summary>Has what the colours are called, in each accent.</summary>
    public static readonly SoundTable Names = SoundTable.Named("BBData");

    extension(BotColour colour)
    {
        public string Paper => papers[(int)colour];

        public string Word => $"{colour}".ToLowerInvariant();

        public Item Item => new(colour.Word, null, null, null);

        /// <summary>Answers how many seconds it takes.</summary>
        public float Say() =>
            Names[$"botColorAudio {(int)colour}"].Takes[0].InAccent(Accents.Current).Clip.PlayCurriculum();
    }
}
