namespace Corvanta;

/// <summary>A value with a switch beside it.</summary>
public sealed class ToggleField<T>
{
    public bool Toggle { get; set; }

    public T? Value { get; set; }
}
