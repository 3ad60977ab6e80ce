namespace Corvanta.Stage;

/// <summary>
/// Marks a method that may be called by its name: by a clip's event, a timeline's signal, a delayed call, the
/// message bus. It takes one argument or none. Nothing unmarked can be reached that way.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class OperationAttribute : Attribute;
