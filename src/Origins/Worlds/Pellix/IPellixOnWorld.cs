namespace Corvanta.WorldScreens;

/// <summary>Pellix, who waits below the edge of a world and comes up to talk. Whatever he says can be stopped at any time.</summary>
public interface IPellixOnWorld
{
    bool IsPellixOffScreen { get; }

    void StopPellixDialogue();

    void PopPellixDown();

    /// <summary>He marvels at the first fact that the child has ever uncovered.</summary>
    void PlayFactoidFirst();

    /// <summary>Comes up with something to tell, or goes.</summary>
    void OnPellixButtonTapped();

    /// <param name="show">Lets what he speaks of do it, and answers where that is: he must not stand before it.</param>
    Story PlayWelcomeMessages(string world, Func<string, Vector2> show);

    Story PlayFactoidMissed();

    Story PlaySuggestPlayGame();

    Story PlayAffordanceMessage();

    Story PlayNotCompletedGame();

    Story PlayGoToMapRoomDialog(string world);

    /// <summary>He flies in, and tells a child that has never been here where it is.</summary>
    /// <param name="place">There he covers nobody.</param>
    Story PlayComingToWorld(string world, Vector2 place, float size);

    /// <summary>He sees how much of the island is clean by now.</summary>
    Story PlayCleaningPellix(int index);
}
