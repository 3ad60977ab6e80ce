namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>A game's way out, which is also taken when the game has nothing to ask.</summary>
public interface IWayBack
{
    void OnBackToMissionArea();
}
