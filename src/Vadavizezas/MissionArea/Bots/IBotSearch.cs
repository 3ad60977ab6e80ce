namespace Corvanta.Dovodizudud.BotSystem;

/// <summary>Whoever runs the search, as the bots see it: it makes the offers and gives the hints.</summary>
public interface IBotSearch
{
    /// <summary>How many games are on offer now.</summary>
    int OptionCount { get; }

    /// <summary>Brings a found bot to the middle. It ends when the games are shown.</summary>
    Story OnBotTap(Bot bot);

    /// <summary>Lets the picture of an offered game call attention to itself, for about a second.</summary>
    void HintOption(int index);

    /// <summary>Switches the hints for an idle child.</summary>
    void SetScaf(bool on);

    /// <summary>New bots are hidden after a game, and the child may search again.</summary>
    void OnCallEyeExercises();

    void OnPuzzleBotIntro();

    /// <summary>The child scrolled away from the puzzle bot. The generator hides new bots by itself.</summary>
    void OnPuzzleBotLeft();
}
