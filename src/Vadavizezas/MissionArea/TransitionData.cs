namespace Corvanta.MissionArea;

public enum TransitionStates
{
    FromMissionArea,
    FromHomeRoom,
    FromGame,
    FromLogin,
}

/// <summary>Where a child last came from.</summary>
public class TransitionData : VadavizezasProgressionBase
{
    public TransitionStates TransitionState = TransitionStates.FromHomeRoom;
}
