using System.Diagnostics.CodeAnalysis;

namespace Corvanta.Stage;

/// <summary>Something that can be destroyed while others still point at it. Its fields stay readable.</summary>
public interface IMortal
{
    bool IsDestroyed { get; }
}

/// <summary>What is destroyed counts as none.</summary>
public static class Mortals
{
    public static bool IsAlive([NotNullWhen(true)] this IMortal? mortal) => mortal is { IsDestroyed: false };

    /// <summary>For <c>door.OrNone()?.Open()</c>.</summary>
    public static T? OrNone<T>(this T? mortal)
        where T : class, IMortal => mortal.IsAlive() ? mortal : null;
}
