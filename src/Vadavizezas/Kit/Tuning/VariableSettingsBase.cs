namespace Corvanta;

/// <summary>What the record of a game's times and sizes derives from.</summary>
public abstract record VariableSettingsBase;
