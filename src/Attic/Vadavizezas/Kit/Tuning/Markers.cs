namespace Corvanta;

// These tell a tool how to show a setting. In play they do nothing.

/// <summary>Shown as a choice from an enum, or from the one that a method answers.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class AsEnumAttribute : Attribute
{
    public AsEnumAttribute(Type enumType) => EnumType = enumType;

    public AsEnumAttribute(string typeCallback) => TypeCallback = typeCallback;

    public Type? EnumType { get; }

    public string? TypeCallback { get; }

    public bool IsDynamicType => TypeCallback != null;
}

/// <summary>Shown with a button that calls a method, or as that button alone.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class ButtonAttribute(string label, string callback, bool drawOnlyButton = false) : Attribute
{
    public string Label => label;

    public string Callback => callback;

    public bool DrawOnlyButton => drawOnlyButton;
}

/// <summary>Shown in the usual way.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class DrawDefaultAttribute : Attribute;

/// <summary>Shown, but not to be changed.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class ReadOnlyAttribute : Attribute;

/// <summary>A list whose elements are labelled with the names of an enum.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class EnumNamedContainerAttribute(Type enumType) : Attribute
{
    public IReadOnlyList<string> names { get; } =
    [.. enumType.GetFields().Where(member => member.IsLiteral).Select(member => member.Name)];
}
