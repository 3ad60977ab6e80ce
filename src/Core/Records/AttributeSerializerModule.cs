using System.Text.Json;
using System.Text.Json.Serialization.Metadata;
using Mirolune.DataService.Attributes.Runtime.Serialization;

namespace Mirolune.DataService.Attributes.Runtime.Impl;

/// <summary>JSON without the members marked with <typeparamref name="TMark"/>. Its tasks are complete at once.</summary>
public class AttributeSerializerModule<TMark>(IJsonTypeInfoResolver? contractResolver, bool indented)
    : ISerializerModule
    where TMark : Attribute
{
    readonly JsonSerializerOptions _jsonSerializerSettings = GeneralJson.Manner(
        contractResolver ?? new AttributesContractResolver<TMark>(),
        indented
    );

    public AttributeSerializerModule()
        : this(null, indented: true) { }

    public virtual Task<string> Serialize<T>(T data)
        where T : class, new() => Task.FromResult(GeneralJson.Write(data, _jsonSerializerSettings));

    public virtual Task<T> Deserialize<T>(string data)
        where T : class, new()
    {
        try
        {
            return Task.FromResult(GeneralJson.Read<T>(data) ?? throw new JsonException("It is empty."));
        }
        catch (JsonException error)
        {
            return Task.FromException<T>(new FormatException(error.Message, error));
        }
    }
}
