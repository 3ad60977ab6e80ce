namespace Mirolune.DebugToolkit.Runtime.Interfaces;

/// <summary>Where the tester is.</summary>
public interface IDebugContext
{
    bool SatisfiesCondition(IDebugContextData? condition);
}

/// <summary>Where a group of tools is offered.</summary>
public interface IDebugContextData;
