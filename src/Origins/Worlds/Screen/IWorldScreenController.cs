namespace Corvanta.WorldScreens;

/// <summary>The world that is on stage, as its things and guests know it.</summary>
public interface IWorldScreenController
{
    /// <summary>As in "Canada", which the scene "WorldCanada" shows.</summary>
    string WorldName { get; }

    string GameName { get; }

    /// <summary>So many are speaking or moving who must not be interrupted. It never falls below 0.</summary>
    int VisualTransitionsCount { get; set; }

    bool CanLoadGame { get; }

    bool CanDisplayFactoid { get; }

    /// <summary>Notes whether the server knows what was answered in the world's game.</summary>
    void SetPostedPedagogyFields(bool posted);

    /// <summary>The child has chosen the game. True if the world opens it in a way of its own.</summary>
    bool OnGameLoading();

    void OnFactoidShown();

    void OnFactoidHidden();

    /// <summary>Leaves the world.</summary>
    Story GoBack();
}
