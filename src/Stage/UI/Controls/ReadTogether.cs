namespace Corvanta.Stage;

/// <summary>On a panel: the tab key visits all controls in it before any that stands beside it.</summary>
public sealed class ReadTogether : Component;
