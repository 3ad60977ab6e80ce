namespace Corvanta.Stage;

/// <summary>An object, or a component on one: whatever can be told to move.</summary>
public interface IPlaced : IMortal
{
    StageObject Object { get; }
}
