namespace Corvanta;

/// <summary>The base of components that take each other's place: which of them stands in a game makes its look.</summary>
public abstract class DropdownComponent : Component;
