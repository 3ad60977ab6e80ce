namespace Corvanta.WorldScreens;

/// <summary>Chooses the facts that wait in a world, and remembers which ones the child has uncovered.</summary>
public interface IFactoidController
{
    /// <summary>From the tap on a covered fact until its card is closed.</summary>
    bool IsScreeenCoveredByFactoid { get; set; }

    void SetFactoidStatus(int index, bool isOpened);

    /// <summary>This child has uncovered a fact somewhere.</summary>
    bool GetFactoidUncoverStatus();

    void SetFactoidUncoverStatus(bool isUncovered);

    /// <summary>Pellix leads the child to its first fact.</summary>
    Story PlayUncoverFlow(IPellixOnWorld pellix);

    void UncoverFlowFadeOutBackground();

    void DestroyFueHand();

    void PlayFactoidHighlight();

    void PlayFactoidTapped();
}
