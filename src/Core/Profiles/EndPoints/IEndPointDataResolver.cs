namespace Mirolune.ProfileSystem.Utils;

/// <summary>Where each call of the profile library goes, and in what format. None for a key that is not known.</summary>
public interface IEndPointDataResolver
{
    string? GetEndPointForKey(string key);

    IDataConverter? GetDataConverterForKey(string key);
}
