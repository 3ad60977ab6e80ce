namespace Mirolune.DataService.Attributes.Runtime.Attributes;

/// <summary>Marks a member that one of the data services reads but never writes.</summary>
[AttributeUsage(AttributeTargets.Property | AttributeTargets.Field)]
public abstract class DataServiceAttribute : Attribute;

/// <summary>The member is left OUT when its record is saved on the device.</summary>
[AttributeUsage(AttributeTargets.Property | AttributeTargets.Field)]
public sealed class SaveLocalAttribute : DataServiceAttribute;

/// <summary>The member is left OUT by a data service that saves on a server.</summary>
[AttributeUsage(AttributeTargets.Property | AttributeTargets.Field)]
public sealed class SaveRemoteAttribute : DataServiceAttribute;
