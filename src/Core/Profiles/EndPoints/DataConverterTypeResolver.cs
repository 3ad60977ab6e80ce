using Mirolune.ApiManager.Utilities;

namespace Mirolune.ProfileSystem.Utils;

/// <summary>Makes the converter of a format.</summary>
public static class DataConverterTypeResolver
{
    public static IDataConverter? GetConverter(DataConverter format) =>
        format switch
        {
            DataConverter.Json => new JsonDataConverter(),
            DataConverter.Form => new FormDataConverter(),
            _ => null,
        };
}
