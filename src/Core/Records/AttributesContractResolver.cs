using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Mirolune.DataService.Attributes.Runtime.Serialization;

/// <summary>Chooses a record's members as usual, but never writes those marked with <typeparamref name="T"/>.</summary>
public class AttributesContractResolver<T> : DefaultJsonTypeInfoResolver
    where T : Attribute
{
    public override JsonTypeInfo GetTypeInfo(Type type, JsonSerializerOptions options)
    {
        var record = base.GetTypeInfo(type, options);
        foreach (var member in record.Properties)
            if (member.AttributeProvider?.IsDefined(typeof(T), inherit: true) == true)
                member.ShouldSerialize = static (_, _) => false;
        return record;
    }
}
